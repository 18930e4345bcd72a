/*
 * Finds, for one category at a time, the button with the lowest unlockRequirement whose flag is
 * still false, and stores its index through category.Next(). Awake first copies the two public
 * fields into GeneralSettings, where GetMultipliedUnlockValue reads the factor. The four public
 * methods share one search and differ only in the category they pass.
 */
namespace Pao.Racing;

/// <summary>
/// Decides which thing of each kind on its screen may be shown to be open after this race: the cheapest that hasn't been yet.
/// </summary>
public sealed class UnlockController : Component
{
    const float TooMuch = 10000;

    public float unlockValueMultiplier = 1;
    public bool limitUnlockToOne = true;
    public List<SelectButtonBehaviour> unlockableButtons = [];

    /// <summary>A whole number of candies.</summary>
    public static float GetMultipliedUnlockValue(float value) => MathF.Floor(GeneralSettings.unlockValueMultiplier * value);

    public void UpdateUnlockableVehicleIndex() => UpdateUnlockableIndex(UnlockCategory.Vehicle);

    public void UpdateUnlockableDecorationIndex() => UpdateUnlockableIndex(UnlockCategory.Decoration);

    public void UpdateUnlockableHelmetIndex() => UpdateUnlockableIndex(UnlockCategory.Helmet);

    public void UpdateUnlockableDifficultyIndex() => UpdateUnlockableIndex(UnlockCategory.Difficulty);

    protected override void Awake()
    {
        GeneralSettings.unlockValueMultiplier = unlockValueMultiplier;
        GeneralSettings.limitUnlockToOne = limitUnlockToOne;
    }

    /// <summary>
    /// The strict &lt; lets the earlier button win a tie and leaves out requirements of 10000 or
    /// more. With 240, 80 and 400 still closed, 80 wins. Without leave from MayReveal, or without a
    /// match, -1 replaces the former choice.
    /// </summary>
    void UpdateUnlockableIndex(UnlockCategory category)
    {
        (int next, float least) = (-1, TooMuch);
        if (category.MayReveal())
            foreach (SelectButtonBehaviour button in unlockableButtons)
                if (button.category == category && button.unlockRequirement < least && !category.Flags()[button.index])
                    (next, least) = (button.index, button.unlockRequirement);
        category.Next() = next;
        Log.Info($"UNLOCK CONTROLLER: Next {NameOf(category)} index={next}");
    }

    static string NameOf(UnlockCategory category) =>
        category == UnlockCategory.Difficulty ? "map" : category.ToString().ToLowerInvariant();
}
