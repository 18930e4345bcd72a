namespace Pao.Rooms.Snowfield;

/// <summary>Four piles, six sleepers, and a sign that somebody under the snow holds up.</summary>
static class SnowPiles
{
    static readonly Animation down = new Animation("down").Move("", Axis.Y, (0, -4.4f)).Lasts(1);

    static readonly Animation up = new Animation("up")
        .Move("", Axis.Y, (0, -4.4f), (0.5f, 0, Ease.OutBack)).Rotate("", (0, 6), (0.5f, -3), (0.75f, 2), (1, 0));

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject[] piles = [.. Enumerable.Range(1, Winter_1_CS_Controller.animalPileCount).Select(i => AddPile(room, i))];
        GameObject sign = room.Piece("sign");
        var controller = room.Piece("animals").Add(new Winter_1_CS_Controller
        {
            Spawnpoints = piles,
            Animals = [.. Beasts.All.Select(beast => AddAnimal(scene, room, beast.Name, beast.AtRest, beast.Act))],
            signAnim = sign.Add<Animator>(Teach),
            goDownParticles = [.. piles.Select(pile => SnowDust.Add(scene, room, room.Piece("bank"), pile.Position))],
            particlesAudio = new SimpleAudio(scene.Sound("dive-1")!, scene.Sound("dive-2")!),
            signAudio = new SimpleAudio(scene.Sound("sign-up")!, scene.Sound("sign-down")!),
        });
        sign.OnTap(controller, c => c.SignDown());
    }

    static void Teach(Animator sign)
    {
        sign.State("Down", down).To("Up").When(Winter_1_CS_Controller.Toggle);
        sign.State("Up", up).To("Down").Unless(Winter_1_CS_Controller.Toggle).Fade(0.3f);
    }

    static GameObject AddPile(Artwork room, int number)
    {
        GameObject place = room.Piece($"SpawnPos-{number}"), snow = room.Piece($"pile-{number}");
        return place.OnTap(snow.Add<Prop>(p => p.Learn(Beasts.Snore, [Beasts.Rustle])), p => p.Tap());
    }

    static Winter_1_CS_Animal AddAnimal(SceneBuilder scene, Artwork room, string name, Animation rest, Animation act)
    {
        GameObject footprints = room.Piece($"Prints-{name}");
        footprints.Add<TouchArea>();
        // They are drawn with their animal, which stands behind the bank of snow that they lie on.
        footprints.Need<SpriteRenderer>().SortingOrder = 1;
        room.Prop($"Winter_Animal-{name}-body", rest, act);
        if (room.Has($"{name}-eyes")) room.Piece($"{name}-eyes").Add<Blinking>();
        return room.Piece($"Winter_Animal-{name}").Add(new Winter_1_CS_Animal
        {
            animalGraphics = room.Piece($"{name}-picture"),
            footprints = footprints,
            footprintsCloseup = room.Piece($"closeup-{name}"),
            getUpSound = new SimpleAudio(scene.Sound(name)!, scene.Sound($"name-{name}")!),
        });
    }
}
