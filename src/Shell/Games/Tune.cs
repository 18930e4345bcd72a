namespace Pao.Shell.Games;

/// <summary>A game's music. When the game changes to another of its scenes, it goes on where it was.</summary>
public sealed class Tune : AudioSource
{
    static readonly Dictionary<string, int> places = [];
    static bool goesOn;

    /// <summary>The next scene belongs to the same game.</summary>
    internal static void GoOn()
    {
        places.Clear();
        goesOn = true;
    }

    protected override void OnEnable()
    {
        goesOn = false;
        if (places.Remove(Name, out int place)) SamplePosition = place;
        base.OnEnable();
    }

    protected override void OnDisable()
    {
        if (goesOn) places[Name] = SamplePosition;
        base.OnDisable();
    }
}
