namespace Pao.Goos;

/// <summary>The whole place shudders when something heavy breaks.</summary>
[Requires(typeof(Camera))]
public sealed class ShakeParentScript : Component
{
    const float Much = 0.08f, Seconds = 0.3f;

    public static void ShakeAll() => World.Scenes.Find<ShakeParentScript>()?.Shake();

    void Shake()
    {
        GameObject.ShakePosition(new Vector3(Much, Much, 0), Seconds);
        // A little closer meanwhile, so that nobody sees past the picture's edge.
        Camera view = Need<Camera>();
        this.TweenValue(Much, 0, Seconds, closer => view.OrthographicSize = LevelPlan.Height / 2 - closer, Ease.Linear);
    }
}
