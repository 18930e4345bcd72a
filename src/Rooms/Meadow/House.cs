namespace Pao.Rooms.Meadow;

/// <summary>A teapot with somebody in it, of course a teabag.</summary>
static class House
{
    static readonly Animation still = new("still");

    static readonly Animation dance = new Animation("dance")
        .Rotate("", (0, 0), (0.2f, 5), (0.4f, 0), (0.6f, -5), (0.8f, 0))
        .Scale("", Axis.Y, (0, 0.95f), (0.2f, 1.05f), (0.4f, 0.95f), (0.6f, 1.05f), (0.8f, 0.95f))
        .Scale("", Axis.X, (0, 1.03f), (0.2f, 0.98f), (0.4f, 1.03f), (0.6f, 0.98f), (0.8f, 1.03f))
        .Hop("teapot-lid", 0, 0.4f, 0.24f).Hop("teapot-lid", 0.4f, 0.8f, 0.24f)
        .Rotate("teapot-lid", (0, 0), (0.2f, -9), (0.4f, 0), (0.6f, 9), (0.8f, 0))
        .Loop();

    static readonly Animation breeze = new Animation("breeze")
        .Rotate("trousers", (0, 0), (1.2f, 5), (2.6f, -3), (4, 0))
        .Rotate("shirt", (0, -2), (1.4f, 4), (2.8f, -2), (4, -2))
        .Rotate("sock", (0, 3), (1, -3), (2.4f, 6), (4, 3))
        .Loop();

    /// <summary>In step with the music: see the recipe of "laundry-polka".</summary>
    static readonly Animation polka = new Animation("polka")
        .Kick("trousers", 26).Kick("shirt", -18).Kick("sock", 34)
        .Scale("shirt", Axis.X, (0, 1), (0.2f, 1.14f), (0.4f, 1), (0.6f, 1.14f), (0.8f, 1))
        .Loop();

    public static readonly Animation Visit = new Animation("visit")
        .Sound(0, "door-opens").Sound(0.5f, "teabag").Sound(3.1f, "door-shuts")
        .Door("door-leaf", Axis.X, opens: 0, closes: 2.8f)
        .Show("teabag", (0, false), (0.3f, true), (2.75f, false))
        .Scale("teabag", (0.3f, 0.5f), (0.6f, 1.25f, Ease.OutBack), (2.4f, 1.25f), (2.75f, 0.5f))
        .Move("teabag", (0.3f, 0, 0), (0.6f, 0.12f, -0.12f), (0.8f, 0.12f, 0.08f), (1, 0.12f, -0.12f), (1.2f, 0.12f, 0.08f),
            (1.4f, 0.12f, -0.12f), (2.4f, 0.12f, -0.12f), (2.75f, 0, 0))
        .Rotate("teabag", (0.7f, 0), (0.9f, 12), (1.2f, -12), (1.5f, 10), (1.8f, -10), (2.2f, 0));

    public static void TeachTeapot(Animator teapot)
    {
        teapot.State("Still", still).To("Dance").When(OrvikHouseWindow_Controller.Animate).Fade(0.1f);
        teapot.State("Dance", dance).To("Still").Unless(OrvikHouseWindow_Controller.Animate).Fade(0.4f);
    }

    public static void TeachLaundry(Animator line)
    {
        line.State("Breeze", breeze).To("Polka").When(BanderollController.Swing).Fade(0.1f);
        line.State("Polka", polka).To("Breeze").Unless(BanderollController.Swing).Fade(0.5f);
    }

    static Animation Kick(this Animation animation, string piece, float degrees) => animation
        .Rotate(piece, (0, 0), (0.2f, degrees), (0.4f, 0), (0.6f, -degrees), (0.8f, 0))
        .Move(piece, Axis.Y, (0, 0), (0.2f, 0.1f), (0.4f, 0), (0.6f, 0.1f), (0.8f, 0));

    public static ParticleSystem Blossoms(GameObject on, GameObject blossom) => new GameObject(blossom.Name, on).Add(new ParticleSystem
    {
        Sprite = blossom.Need<SpriteRenderer>().Sprite,
        PlaysByItself = false,
        Rate = 7,
        Lifetime = (2, 3.2f),
        Speed = (0.2f, 0.9f),
        Size = (0.25f, 0.45f),
        Direction = (0, 360),
        Gravity = 0.8f,
        Drag = 0.7f,
        Sway = 0.5f,
        Spin = (-160, 160),
        SizeOverLife = [0.2f, 1, 1, 1],
        AlphaOverLife = [1, 1, 1, 0],
    });
}
