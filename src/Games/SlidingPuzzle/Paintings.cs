namespace Pao.Games.SlidingPuzzle;

/// <summary>What the pictures show, and what happens in them once they are whole.</summary>
static class Paintings
{
    public static void Balloon(SceneBuilder scene, LivingPicture picture)
    {
        Artwork sky = Draw(scene, picture, "balloon.svg");
        sky.Alive("sun", new Animation("laugh").Rotate("", (0, -6), (1, 6), (2, -6)));
        sky.Alive("cloud", new Animation("drift").Move("", Axis.X, (0, 0), (6, -1), (12, 0)));
        sky.Alive("cloud-low", new Animation("drift").Move("", Axis.X, (0, 0), (5, 0.8f), (10, 0)));
        sky.Alive("balloon", new Animation("float").Move("", Axis.Y, (0, 0), (1.6f, 0.3f), (3.2f, 0))
            .Rotate("", (0, 0), (0.8f, 2.5f), (2.4f, -2.5f), (3.2f, 0)));
        Invite(scene, picture, sky, "dovre", "rider", 0.72f).Piece("shadow").IsActive = false;
    }

    public static void Moon(SceneBuilder scene, LivingPicture picture)
    {
        Artwork moon = Draw(scene, picture, "moon.svg");
        foreach (string star in (string[])["star-1", "star-2", "star-3"])
            moon.Alive(star, new Animation("twinkle").Scale("", (0, 1), (0.5f, 1.25f), (1, 1)).Rotate("", (0, 0), (0.5f, 16), (1, 0)));
        moon.Alive("planet", new Animation("tilt").Rotate("", (0, 0), (2, 14), (4, 0)));
        moon.Alive("sock", new Animation("wave").Rotate("", (0, 0), (0.4f, 9), (0.8f, -5), (1.2f, 0)));
        moon.Alive("boot", new Animation("fly")
            .Show("fire", (0, false), (1, true), (5, false))
            .Move("", Axis.X, (0, 0), (0.8f, 0), (0.86f, 0.08f), (0.92f, -0.08f), (0.98f, 0.08f), (1.04f, 0))
            .Move("", Axis.Y, (0, 0), (1.1f, 0), (2.6f, 8, Ease.InQuad), (3.4f, 8), (5, 0, Ease.OutQuad), (7, 0))
            .Scale("", Axis.Y, (0, 1), (0.8f, 0.92f), (1.2f, 1.06f), (5, 1), (5.1f, 0.9f), (5.4f, 1)));
        Invite(scene, picture, moon, "pytt", "hero", 1.5f);
    }

    public static void Cake(SceneBuilder scene, LivingPicture picture)
    {
        Artwork party = Draw(scene, picture, "cake.svg");
        party.Alive("bunting", new Animation("flap").Rotate("", (0, 0), (0.9f, 1.5f), (2.7f, -1.5f), (3.6f, 0)));
        party.Alive("balloon-blue", new Animation("sway").Rotate("", (0, 0), (1.2f, 6), (3.6f, -6), (4.8f, 0)));
        party.Alive("present", new Animation("hop")
            .Move("", Axis.Y, (0, 0), (1.6f, 0), (1.75f, 0.35f, Ease.OutQuad), (1.9f, 0, Ease.InQuad), (3, 0))
            .Rotate("", (1.6f, 0), (1.75f, 8), (1.9f, 0)));
        party.Alive("cake", new Animation("candles")
            .Rotate("flames", (0, 0), (1.4f, 0))
            .Scale("flame-1", (0, 1), (0.2f, 1.1f), (0.4f, 0.95f), (1.5f, 1), (1.7f, 0), (2.8f, 0), (3, 1.2f), (3.2f, 1))
            .Scale("flame-2", (0, 1), (0.3f, 0.93f), (0.5f, 1.1f), (1.7f, 1), (1.9f, 0), (3, 0), (3.2f, 1.2f), (3.4f, 1))
            .Scale("flame-3", (0, 1), (0.2f, 1.08f), (0.6f, 0.95f), (1.9f, 1), (2.1f, 0), (3.2f, 0), (3.4f, 1.2f), (3.6f, 1))
            .Scale("", Axis.Y, (0, 1), (1.5f, 1), (1.7f, 0.97f), (2.1f, 1.02f), (2.3f, 1), (4, 1)));
        Invite(scene, picture, party, "eldur", "baker", 1.15f);
    }

    public static void Whale(SceneBuilder scene, LivingPicture picture)
    {
        Artwork sea = Draw(scene, picture, "whale.svg");
        sea.Alive("gull", new Animation("glide").Move("", (0, 0, 0), (3, 3, 0.5f), (6, 0, 0))
            .Scale("", Axis.Y, (0, 1), (0.4f, 0.7f), (0.8f, 1), (6, 1)));
        sea.Alive("cloud", new Animation("drift").Move("", Axis.X, (0, 0), (6, -0.8f), (12, 0)));
        sea.Alive("sun", new Animation("sink").Scale("", (0, 1), (1.5f, 1.05f), (3, 1)));
        sea.Piece("waves").LocalScale = new Vector3(1.2f, 1, 1); // so that their ends never come into view
        sea.Alive("waves", new Animation("roll").Move("", Axis.X, (0, -0.6f), (1.5f, 0.6f), (3, -0.6f)));
        sea.Alive("tail", new Animation("wave").Rotate("", (0, 0), (0.8f, -12), (1.6f, 8), (2.4f, 0)));
        sea.Alive("whale", new Animation("breathe")
            .Move("", Axis.Y, (0, 0), (1.6f, 0.35f), (3.2f, 0))
            .Show("spout", (0, false), (1.2f, true), (2.4f, false))
            .Scale("spout", Axis.Y, (1.2f, 0.1f), (1.5f, 1.15f, Ease.OutBack), (2, 1), (2.4f, 0.1f, Ease.InQuad))
            .Rotate("boat", (0, 0), (0.8f, 5), (2.4f, -5), (3.2f, 0)));
        sea.Piece("whale-eyes").Add<Blinking>();
        Invite(scene, picture, sea, "nuli", "sailor", 0.8f);
    }

    public static void Tea(SceneBuilder scene, LivingPicture picture)
    {
        Artwork garden = Draw(scene, picture, "tea.svg");
        garden.Alive("moon", new Animation("nod").Rotate("", (0, 0), (1.5f, 8), (3, 0)));
        garden.Alive("owl", new Animation("lean").Rotate("", (0, 0), (1, 0), (1.3f, -14), (2.3f, -14), (2.6f, 14), (3.6f, 14), (4, 0)));
        garden.Piece("owl-eyes").Add<Blinking>();
        garden.Alive("cup", new Animation("clink")
            .Move("", Axis.Y, (0, 0), (1, 0), (1.15f, 0.4f, Ease.OutQuad), (1.3f, 0, Ease.InQuad), (2, 0))
            .Rotate("", (1, 0), (1.15f, 14), (1.3f, 0)));
        garden.Alive("bun", new Animation("rise").Scale("", Axis.Y, (0, 1), (0.8f, 1.12f), (1.6f, 1)));
        garden.Alive("moth", new Animation("flutter")
            .Move("", (0, 0, 0), (1.2f, 1, 0.5f), (2.4f, 0, 0.9f), (3.6f, -0.8f, 0.4f), (4.8f, 0, 0)));
        Invite(scene, picture, garden, "silke", "moth", 0.72f).Piece("shadow").IsActive = false;
        Invite(scene, picture, garden, "rassel", "pot", 0.95f);
    }

    static Artwork Draw(SceneBuilder scene, LivingPicture picture, string file) => scene.Draw(file, picture.world, "day");

    static Character Invite(SceneBuilder scene, LivingPicture picture, Artwork painting, string name, string place, float size)
    {
        Character guest = scene.Character(name, painting.Piece(place));
        guest.GameObject.LocalScale = new Vector3(size, size, 1);
        picture.OnAlive.Add(guest, g => g.Cheer());
        picture.OnAlive.Add(guest, g => g.Show(Feeling.Joy, 4, aloud: true));
        return guest;
    }
}
