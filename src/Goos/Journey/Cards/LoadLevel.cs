namespace Pao.Goos.Journey;

/// <summary>A level on an open card. The goos walk to it from stone to stone, each at its own pace, and then it begins.</summary>
public sealed class LoadLevel : Component
{
    /// <summary>Once the strongest of them has arrived this near, all go on.</summary>
    const float Near = 0.3f;

    const float Haste = 1.2f, WaitTime = 0.5f;

    public required LevelStone stone;
    public required WorldActivationScript worldActivationScript;

    /// <summary>What passing it opens, and the dots on the ways there.</summary>
    public List<LevelStone> followingLevels = [];
    public List<GameObject> dots = [];

    /// <summary>Looks as what was played has left it.</summary>
    public void Refresh()
    {
        stone.SetButtonState();
        foreach (GameObject dot in dots) dot.Need<SpriteRenderer>().Color = stone.IsPassed ? Color.White : MapPieces.Shut;
    }

    /// <summary>It was passed just now.</summary>
    public void OpenFollowers() => StartRoutine(
        OpeningWays.Show([.. dots.Chunk(MapPieces.DotCount)], [.. followingLevels], worldActivationScript.sfxScript));

    public void Load()
    {
        if (!stone.IsUnlocked) stone.Snore();
        else if (worldActivationScript.Choose()) StartRoutine(Walk());
    }

    /// <summary>The map's song ends while the way to the level begins.</summary>
    public static void FadeMusic() => World.Scenes.Find("Music").Send(Messages.FadeOut, required: false);

    IEnumerator<Wait> Walk()
    {
        FadeMusic();
        MenuSfxScript sfxScript = worldActivationScript.sfxScript;
        sfxScript.PlayStartMoveSound();
        foreach (WalkingGoo goo in worldActivationScript.goos) goo.Figure.Need<AnimationPlayer>().Play();
        LoadLevel next = worldActivationScript.currentLevel;
        do
        {
            next = worldActivationScript.GetNextTowardsTarget(next, this);
            int rest = worldActivationScript.DistanceBetween(next, this);
            while (!HaveReached(next, rest)) yield return Wait.Frame;
            sfxScript.PlayMoveSound();
        }
        while (next != this);
        foreach (WalkingGoo goo in worldActivationScript.goos) goo.Figure.Need<AnimationPlayer>().EndAfterRound();
        yield return Wait.Seconds(WaitTime);
        yield return Wait.For(LevelLoadAnimation.LoadLevelDelayed(stone.levelName));
    }

    /// <summary>The longer the way, the more they hurry.</summary>
    bool HaveReached(LoadLevel next, int rest)
    {
        foreach (WalkingGoo goo in worldActivationScript.goos)
        {
            Vector3 way = next.LocalPosition + goo.Offset - goo.Figure.LocalPosition;
            float step = (rest + 3) * goo.Pace * Haste * Time.Delta;
            goo.Figure.LocalPosition += way.Length() <= step ? way : Vector3.Normalize(way) * step;
        }
        WalkingGoo sturdy = worldActivationScript.goos[0];
        return Vector3.Distance(sturdy.Figure.LocalPosition, next.LocalPosition + sturdy.Offset) < Near;
    }
}

/// <param name="Offset">Its place beside a stone.</param>
public sealed record WalkingGoo(GameObject Figure, Vector3 Offset, float Pace)
{
    /// <summary>How each of them goes: the nimbler, the faster.</summary>
    public static readonly Animation Hop = new Animation("hop")
        .Scale("", Axis.X, (0, 1), (0.1f, 1.12f), (0.25f, 0.92f), (0.4f, 1.1f), (0.5f, 1))
        .Scale("", Axis.Y, (0, 1), (0.1f, 0.82f), (0.25f, 1.16f), (0.4f, 0.86f), (0.5f, 1))
        .Rotate("", (0, 0), (0.15f, -5), (0.4f, 5), (0.5f, 0))
        .Loop();
}
