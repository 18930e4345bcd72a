namespace Pao.Goos.Journey;

/// <summary>Foam under a finger, for as long as it stays.</summary>
public sealed class CursorEffectScript : Component, IHearsTouches
{
    public GameKit kit = null!;
    public ParticleSystem effect = null!;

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
        ParticleSystem effect = foam.Add<ParticleSystem>(p =>
        {
            p.Sprite = bubble;
            p.PlaysByItself = false;
            p.Rate = 16;
            p.Direction = (0, 360);
            (p.Speed, p.Lifetime, p.Size) = ((0.8f, 2.2f), (0.5f, 0.9f), (0.35f, 1));
            p.AlphaOverLife = [0.9f, 0.9f, 0];
        });
        foam.Add<CursorEffectScript>(c => (c.kit, c.effect) = (kit, effect));
    }

    void Follow(Gesture gesture) => Position = kit.view.ScreenToWorld(gesture.Position, -kit.view.GameObject.LocalPosition.Z);
}
