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
        body.Add<TouchArea>(); // The collider below leaves out its ears and legs.
        // What falls on its head or into the funnel counts as eaten.
        body.Add(new BoxCollider2D { Size = new Vector2(3.6f, 5.2f), Offset = new Vector2(0, 5), IsTrigger = true });
        JuiceMachine machine = body.Add(new JuiceMachine
        {
            lever = bar.Piece("lever"),
            pourRender = Picture("stream"),
            color1render = Picture("cheek-1"),
            color2render = Picture("cheek-2"),
            pipeGlow = bar.Piece("pipe-glow"),
            glassposGlow = bar.Piece("glass-glow"),
            leverGlow = bar.Piece("lever-glow"),
            squeezingSound = scene.Sound("squeeze"),
            leverSound = scene.Sound("lever"),
            pourSound = scene.Sound("pour"),
            addFruitSound = scene.Sound("fruit-in"),
            isFullSound = scene.Sound("full"),
        });
        bar.Piece("lever").OnPress(machine, m => m.StartSqueezing());
        AudioSource beat = scene.Add("blender beat").Add(new AudioSource { Clip = scene.Sound("blender-beat"), Loop = true });
        beat.GameObject.Add(new BlenderBeat { machine = machine, beat = beat });
        return machine;

        SpriteRenderer Picture(string piece) => bar.Piece(piece).Need<SpriteRenderer>();
    }

    public static GameObject AddGlassPlace(SceneBuilder scene, JuiceMachine machine, Vector3 place)
    {
        GameObject under = scene.Add("GlassPos", machine.GameObject);
        under.Position = place;
        under.Add(new BoxCollider2D { Size = new Vector2(1.5f, 2), IsTrigger = true });
        return under;
    }
}
