using Mox.Kaprio.Analytics;

namespace Pao.Games.MusicTiles;

public sealed partial class GameController
{
    const int Perfect = 1, Normal = 0, Wrong = -1;

    const int Blinks = 4;

    const float startYPos = 3, margin = 0.3f, activeLimit = -9.5f;

    /// <summary>In beats, before and after the right moment.</summary>
    const float perfectHitMargin = 0.25f;

    const int greatScorePercent = 90;

    const float TimeToReset = 1.5f;

    public List<MusicTile> songTiles = [], movingTiles = [];
    public int tapTileIndex, tilesAdded, tilesDisplayed, tapsTotal;
    public float tapsCorrect;

    int tilesLit;
    double perfectHitMinTime, perfectHitMaxTime;

    /// <summary>From the tile's first beat to the next tile's, so that every beat of a song takes the same way.</summary>
    float WayTo(MusicTile tile) => tile.GetHeight() + margin * tile.GetBeats() / songTiles[0].GetBeats();

    public void ResetVars()
    {
        movingTiles.Clear();
        perfectHitMinTime = perfectHitMaxTime = 0;
        tapTileIndex = tilesAdded = tilesDisplayed = tapsTotal = tilesLit = 0;
        tapsCorrect = 0;
        songIsPlaying = bgIsAnimating = false;
    }

    /// <returns>1 for a hit in the rhythm, 0 for any other, -1 for the wrong tile.</returns>
    public int RegisterTileHit(MusicTile tile)
    {
        tapsTotal++;
        if (!tile.GetActiveStatus() || tapTileIndex >= songTiles.Count || tile != songTiles[tapTileIndex])
        {
            PlayWrong();
            return Wrong;
        }
        double now = Time.Now;
        bool isPerfect = tapTileIndex == 0 || (perfectHitMinTime < now && now < perfectHitMaxTime);
        Log.Info(isPerfect ? "*** Perfect! ***" : "Normal hit");
        tapsCorrect += isPerfect ? 1 : 0.5f;
        tilesLit++;
        calcPerfectHitTimes(tile, now);
        foreach (DancerController dancer in dancers)
        {
            dancer.Dance(tile.GetBeats());
            dancer.Sing(tile.audioSource);
        }
        tapTileIndex++;
        if (tapTileIndex < songTiles.Count) songTiles[tapTileIndex].SetMarked();
        else CallLater(nameof(ResetDancer), (tile.GetBeats() - 1) * 60f / beatsPerMinute + TimeToReset);
        return isPerfect ? Perfect : Normal;
    }

    /// <summary>Somebody has touched the wall between the candles.</summary>
    public void RegisterBgHit(GameObject bg)
    {
        if (!songIsPlaying) return;
        tapsTotal++;
        PlayWrong();
        perfectHitMinTime = perfectHitMaxTime = 0;
        if (!bgIsAnimating) StartRoutine(nameof(AnimateBg));
    }

    public void StopAllSounds()
    {
        foreach (MusicTile tile in movingTiles) tile.StopAudio();
    }

    /// <summary>The next tile wants to be hit when this one has played its beats.</summary>
    public void calcPerfectHitTimes(MusicTile tile, double hitTime)
    {
        double beat = 60.0 / beatsPerMinute;
        perfectHitMinTime = (tile.GetBeats() - perfectHitMargin) * beat + hitTime;
        perfectHitMaxTime = (tile.GetBeats() + perfectHitMargin) * beat + hitTime;
    }

    public void MoveTile(MusicTile tile) => tile.LocalPosition -= new Vector3(0, scrollSpeed * Time.Delta, 0);

    /// <summary>The next one follows at its exact distance, however long the frame was.</summary>
    public void CheckHighestTile()
    {
        if (tilesAdded >= songTiles.Count) return;
        MusicTile last = movingTiles[^1];
        float place = last.LocalPosition.Y + WayTo(last);
        if (place > startYPos) return;
        MusicTile next = songTiles[tilesAdded++];
        next.LocalPosition = next.LocalPosition with { Y = place };
        movingTiles.Add(next);
    }

    public void CheckTilesToDeactivate()
    {
        MusicTile? lowest = movingTiles.Find(tile => tile.GetActiveStatus());
        if (lowest is null || lowest.GetHitStatus() || lowest.LocalPosition.Y + lowest.GetHeight() >= activeLimit) return;
        lowest.SetUnMarked();
        tapTileIndex++;
        tapsTotal++;
        if (tapTileIndex >= songTiles.Count) return;
        songTiles[tapTileIndex].SetMarked();
        perfectHitMinTime = perfectHitMaxTime = 0;
    }

    public void CheckLowestTile()
    {
        MusicTile lowest = movingTiles[0];
        if (lowest.LocalPosition.Y >= -(screenHeight + lowest.GetHeight())) return;
        movingTiles.RemoveAt(0);
        lowest.ResetTile();
        tilesDisplayed++;
    }

    public void CheckSongStatus()
    {
        if (tilesDisplayed < songTiles.Count) return;
        songIsPlaying = false;
        float ratio = tapsCorrect / tapsTotal;
        endAnimation.Show(ratio);
        int percent = (int)MathF.Round(ratio * 100);
        float delay = ratio * endAnimation.GetAnimTime() * GladAfter;
        if (percent >= greatScorePercent) CallLater(nameof(DancersCelebrate), delay);
        Analytics.Event("minigameCompleted", ("contentName", World.Scenes.Active.Name), ("scoreNumber", percent));
        replayButton.IsActive = true;
        CallLater(nameof(ShowPlayAgain), delay);
    }

    float screenHeight => 2 * Camera.Main!.OrthographicSize;

    void PlayWrong()
    {
        StopAllSounds();
        Audio.Play();
        foreach (DancerController dancer in dancers) dancer.ReactToWrong();
    }

    IEnumerator<Wait> AnimateBg()
    {
        bgIsAnimating = true;
        for (int i = 0; i < Blinks; i++)
        {
            bgWrongHitGraphic.IsActive = !bgWrongHitGraphic.IsActive;
            yield return Wait.Seconds(15f / beatsPerMinute);
        }
        bgIsAnimating = false;
        bgWrongHitGraphic.IsActive = false;
    }
}
