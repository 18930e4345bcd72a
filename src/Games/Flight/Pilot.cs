namespace Pao.Games.Flight;

/// <summary>Knows when to rest a finger on the picture: for the hand that shows it, and for whoever tries the game.</summary>
public sealed class Pilot : Component
{
    const float Ahead = 5, Dip = 0.4f;

    public required GameObject bird;

    /// <summary>Once there is one.</summary>
    static GameObject? Restart =>
        FlappingRestartButtonController._instance is { } button && button != null && button.GameObject.IsActive ? button.GameObject : null;

    public Hint? NextMove()
    {
        if (Restart is { } button) return new Hint(button);
        return Bird.instance.cameraDriverReady && !Bird.instance.isDead ? new Hint(bird) { Rest = 0.8f } : null;
    }

    /// <summary>Heads for the next light.</summary>
    public void Play(PlayingChild child)
    {
        if (Restart is { } button)
        {
            child.Wait(1);
            child.Finger.Tap(button);
            child.Wait(3);
            return;
        }
        for (int i = 0; i < 60 && !Bird.instance.isDead; i++)
        {
            if (bird.Position.Y < NextLight() - Dip) child.Touch(Screen.Size / 2, 0.15f);
            child.Wait(0.05f);
        }
    }

    float NextLight()
    {
        foreach (GameObject place in GameControl.instance.collectiblePositions)
            if (place.Position.X > bird.Position.X && place.Position.X < bird.Position.X + Ahead)
                return place.Position.Y;
        return 0;
    }
}
