using Mox.Kaprio.Analytics;

namespace Pao.Games.ConnectTheDots;

/// <summary>The stars go out, and what they were comes to life.</summary>
public sealed partial class ConnectTheDotsController
{
    public required StarAnimal picture;
    public required SimpleAudio fanfare;
    public float endAnimationTime = 2.5f;

    public void RestartGame()
    {
        // The last stars may still be going out.
        StopAllRoutines();
        picture.Hide();
        foreach (DotDrawLine dot in dotArr)
        {
            dot.Need<CircleCollider2D>().Enabled = true;
            dot.Connected = false;
            dot.GameObject.IsActive = true;
            dot.ResetDot();
        }
        dotArr[0].Connected = true;
        ResetAllDotScale();
        gameRunning = true;
    }

    public void GoOn()
    {
        if (Constellations.NextMissing(GameFlow.Level + 1) is { } next) GameFlow.GoTo<ConnectTheDotsScene>(next);
        else GameFlow.GoTo<StarrySkyScene>();
    }

    void Completetion()
    {
        dotArr[^1].Connected = false;
        gameRunning = false;
        // The line that closes the shape.
        dotArr[^1].SetLine(dotArr[0].Position);
        currentDraggedDot = null;
        picture.Appear(endAnimationTime);
        StartRoutine(DisconnectDots(endAnimationTime / dotArr.Length));
        Audio.Play(fanfare);
        GameFlow.NoteFinished();
        Analytics.Event("minigameCompleted", ("contentName", GameObject.Scene.Name));
    }

    IEnumerator<Wait> DisconnectDots(float timeBetweenDots)
    {
        foreach (DotDrawLine dot in dotArr)
        {
            dot.GameObject.IsActive = false;
            yield return Wait.RealSeconds(timeBetweenDots);
        }
        while (Audio.IsPlaying) yield return Wait.Frame;
        // The whale dives to where the buttons stand, and the fish whizzes there.
        yield return Wait.For(picture.WakeUp());
        kit.Offer(kit.again, kit.next);
    }
}
