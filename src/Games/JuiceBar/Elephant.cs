namespace Pao.Games.JuiceBar;

/// <summary>Puts the juice machine together.</summary>
static class Elephant
{
    static readonly Animation glow = new Animation("glow").Scale("", (0, 0.92f), (0.5f, 1.08f), (1, 0.92f)).Loop();

    public static JuiceMachine Build(SceneBuilder scene, Artwork bar)
    {
        GameObject body = bar.Piece("JuiceMachine");
        bar.Piece("eyes").Add<Blinking>();
        foreach (string hint in (string[])["pipe-glow", "glass-glow", "lever-glow"]) bar.Alive(hint, glow);
        body.Add<Animator>(a =>
        {
            AnimatorState resting = a.State("resting", Acts.Breathe);
            resting.To("squeezing").When("Squeezing").Fade(0.1f);
            resting.To("tooting").When("Toot").Fade(0.1f);
            a.State("squeezing", Acts.Squeeze).To("resting").Unless("Squeezing").Fade(0.1f);
            a.State("pouring", Acts.Pour).To("resting");
            a.State("full", Acts.Refuse).To("resting");
            a.State("tooting", Acts.Toot).To("resting");
            a.FromAnyTo("pouring").When("Pour");
            a.FromAnyTo("full").When("IsFull");
        });
        body.Add<Noises>();
        body.OnTap(body.Need<Animator>(), a => a.Trigger("Toot"));
        // What falls on its head or into the funnel counts as eaten.
        body.Add<BoxCollider2D>(box => (box.Size, box.Offset, box.IsTrigger) = (new Vector2(3.6f, 5.2f), new Vector2(0, 5), true));
        JuiceMachine machine = body.Add<JuiceMachine>(m =>
        {
            (m.lever, m.pourRender) = (bar.Piece("lever"), Picture("stream"));
            (m.color1render, m.color2render) = (Picture("cheek-1"), Picture("cheek-2"));
            (m.pipeGlow, m.glassposGlow, m.leverGlow) = (bar.Piece("pipe-glow"), bar.Piece("glass-glow"), bar.Piece("lever-glow"));
            (m.squeezingSound, m.leverSound, m.pourSound) = (scene.Sound("squeeze"), scene.Sound("lever"), scene.Sound("pour"));
            (m.addFruitSound, m.isFullSound) = (scene.Sound("fruit-in"), scene.Sound("full"));
        });
        bar.Piece("lever").OnPress(machine, m => m.StartSqueezing());
        scene.Add<BlenderBeat>(beat =>
        {
            beat.machine = machine;
            beat.beat = beat.GameObject.Add<AudioSource>(s => (s.Clip, s.Loop) = (scene.Sound("blender-beat"), true));
        });
        return machine;

        SpriteRenderer Picture(string piece) => bar.Piece(piece).Need<SpriteRenderer>();
    }

    public static GameObject AddGlassPlace(SceneBuilder scene, JuiceMachine machine, Vector3 place)
    {
        GameObject under = scene.Add("GlassPos", machine.GameObject);
        under.Position = place;
        under.Add<BoxCollider2D>(box => (box.Size, box.IsTrigger) = (new Vector2(1.5f, 2), true));
        return under;
    }
}
