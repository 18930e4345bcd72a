namespace Pao.Games.Gears;

/// <summary>Says what has happened, on the first visit only.</summary>
public sealed class GP_TutorialVO : Component
{
    const string Played = "GP_Tutorial_Played";

    public required Character speaker;
    public required Clip line;

    /// <summary>Lets it be said again on the next visit.</summary>
    public bool resettor;

    public void Begin()
    {
        if (resettor) Preferences.Delete(Played);
        if (resettor || Preferences.Has(Played)) return;
        speaker.Say(line);
        Preferences.SetInt(Played, 1);
    }
}
