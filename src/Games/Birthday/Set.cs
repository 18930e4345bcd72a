namespace Pao.Games.Birthday;

/// <summary>Scenery of the party. Whatever lies directly in it flies in and out by itself.</summary>
public sealed class Set : Component
{
    /// <summary>Lies elsewhere, and is reached through the curtain.</summary>
    public bool isOffScreenSet;

    /// <summary>One direct child that doesn't fly: it appears when the others have arrived.</summary>
    public GameObject? IgnoreTweensObjects;

    public GameObject? navigationButton;

    /// <summary>Where the selected character stands in a set behind the curtain.</summary>
    public GameObject? selecetedCharacterPos;

    public required Clip changeToSound;

    /// <summary>Joins the party's beat while the set is on.</summary>
    public AudioSource? melody;

    /// <summary>The party's beat is silent here.</summary>
    public bool hasOwnMusic;

    /// <summary>What the guest who stands here does when they are touched, in place of greeting.</summary>
    public PoseSelector? poses;

    /// <summary>What a child could do here next.</summary>
    public Func<Hint?>? nextMove;

    string Key => Name + "_positions";

    public void SavePositions()
    {
        if (GameObject.Children.Count > 0)
            ExtendedPlayerPrefs.SetVector3Array(Key, [.. GameObject.Children.Select(child => child.Position)]);
    }

    public void FlyOut()
    {
        HideWhatStays();
        foreach (GameObject child in GameObject.Children)
            if (child != IgnoreTweensObjects)
                child.MoveTo(Axis.X, Away(child.Position.X, 35), Chance.Float(1, 2), Ease.InOutExpo, Space.Local);
    }

    /// <returns>Seconds until the last piece stands.</returns>
    public float FlyIn()
    {
        HideWhatStays();
        float longest = 0;
        foreach ((GameObject child, Vector3 place) in GameObject.Children.Zip(ExtendedPlayerPrefs.GetVector3Array(Key)))
        {
            if (child == IgnoreTweensObjects) continue;
            float start = Away(place.X, 30), seconds = Chance.Float(2, 3);
            child.MoveFrom(Axis.X, start, seconds, Ease.InOutExpo, Space.Local);
            longest = Math.Max(longest, seconds);
        }
        return longest;
    }

    public void Arrive()
    {
        if (IgnoreTweensObjects is { } stays) stays.IsActive = true;
    }

    /// <summary>All pieces stand in their places again, out of sight.</summary>
    public void Leave()
    {
        foreach ((GameObject child, Vector3 place) in GameObject.Children.Zip(ExtendedPlayerPrefs.GetVector3Array(Key)))
        {
            child.StopTweens();
            child.Position = place;
        }
        GameObject.IsActive = false;
    }

    protected override void Awake() => HideWhatStays();

    void HideWhatStays()
    {
        if (IgnoreTweensObjects is { } stays) stays.IsActive = false;
    }

    static float Away(float x, float most)
    {
        float offset = Chance.Float(25, most);
        return x > 0 ? x + offset : x - offset;
    }
}
