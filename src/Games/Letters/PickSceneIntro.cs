namespace Pao.Games.Letters;

/// <summary>Coming from the book's cover, the tray is pushed in. From a letter it just stands there.</summary>
public sealed class PickSceneIntro : Component
{
    const string Key = "LetterGame_Intro";
    const float Arrival = 0.8f, Below = -11;

    public required GameObject tray;
    public required ShapesTable table;
    public required AudioSource sound;

    bool fromIntro;

    /// <summary>The next visit plays the arrival, once.</summary>
    public static void Announce() => Preferences.SetInt(Key, 1);

    public void Arrive()
    {
        if (fromIntro) StartRoutine(PushIn());
        else table.SetUp();
    }

    protected override void Awake()
    {
        fromIntro = Preferences.Has(Key);
        Preferences.Delete(Key);
        tray.IsActive = !fromIntro;
    }

    IEnumerator<Wait> PushIn()
    {
        tray.IsActive = true;
        sound.Play();
        yield return Wait.For(tray.MoveFrom(Axis.Y, Below, Arrival, Ease.OutBack));
        table.SetUp();
    }
}
