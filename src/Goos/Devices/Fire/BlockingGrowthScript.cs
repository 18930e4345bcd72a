namespace Pao.Goos;

/// <summary>Ivy that has grown over something, or across the way. It rustles when goos push into it, and burns away.</summary>
public sealed class BlockingGrowthScript : Component
{
    const float Fading = 1.5f;

    public GameObject look = null!;
    public Collider2D solid = null!;
    public ParticleSystem leaves = null!;
    public Clip? disappearSound, collisionSound;

    public bool isActive { get; private set; } = true;

    public IEnumerator<Wait> EnteredFire()
    {
        if (!isActive) yield break;
        isActive = false;
        Sound.Play(disappearSound);
        leaves.Emit(20);
        look.FadeTo(0, Fading);
        yield return Wait.Seconds(Fading / 2);
        solid.IsTrigger = true;
        yield return Wait.Seconds(Fading / 2);
        look.IsActive = false;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isActive || other.GameObject.Tag != "Goo") return;
        leaves.Emit(5);
        Sound.Play(collisionSound);
        look.ShakeRotation(4, 0.4f);
    }
}

public static class IvyBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars until sticky comes with fire.</param>
        public void Ivy(string mark)
        {
            const float width = 2.2f;
            string burnt = mark + " burnt";
            level.Riddle.OpenFromSides(mark, burnt, "StickyGoo", (now, _) => now.IsDone(FireBuilding.Candle));

            GameObject ivy = level.Thing("ivy", mark, isUpright: true);
            Collider2D solid = level.Bar(ivy, 1.2f);
            level.Light(ivy.Children[0], 6);
            GameObject feeler = level.Feeler(ivy, width);
            level.AddPoint(feeler, new Vector2(level.Plan.Length(mark), width));
            BlockingGrowthScript growth = level.Growth(feeler, ivy, solid);
            level.Riddle.Sign(burnt, () => !growth.isActive);
        }

        /// <param name="feeler">Notices goos and fire.</param>
        internal BlockingGrowthScript Growth(GameObject feeler, GameObject ivy, Collider2D solid) => feeler.Add<BlockingGrowthScript>(g =>
        {
            (g.look, g.solid, g.leaves) = (ivy.Children[0], solid, level.Crumbs(ivy, "crumb"));
            (g.disappearSound, g.collisionSound) = (level.Sound("crackle"), level.Sound("bush"));
        });
    }
}
