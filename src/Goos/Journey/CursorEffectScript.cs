namespace Pao.Goos.Journey;

/// <summary>Foam under a finger, for as long as it stays.</summary>
public sealed class CursorEffectScript : Component, IHearsTouches
{
    public required GameKit kit;
    public required ParticleSystem effect;

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        Follow(gesture);
        effect.Play();
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture) => Follow(gesture);

    void IHearsTouches.OnTouchUp(Gesture gesture) => effect.Stop();

    internal static void Build(SceneBuilder scene, GameKit kit, Sprite? bubble)
    {
        GameObject foam = scene.Add("foam", kit.GameObject);
        ParticleSystem effect = foam.Add(new ParticleSystem
        {
            Sprite = bubble,
            PlaysByItself = false,
            Rate = 16,
            Direction = (0, 360),
            Speed = (0.8f, 2.2f),
            Lifetime = (0.5f, 0.9f),
            Size = (0.35f, 1),
            AlphaOverLife = [0.9f, 0.9f, 0],
        });
        foam.Add(new CursorEffectScript { kit = kit, effect = effect });
    }

    void Follow(Gesture gesture)
    {
        if (gesture.Leads) Position = kit.view.ScreenToWorld(gesture.Position, -kit.view.GameObject.LocalPosition.Z);
    }
}
