/*
 * Lays out the scenery in layers of different depth, and the nearest ground on the land itself.
 * Each layer gets a Distance with the land and a share, smaller the farther away it lies. Put
 * makes a new object for each thing and borrows only the sprite from the sheet, so one drawing can
 * stand in many places.
 */
namespace Pao.Games.Flight;

/// <summary>
/// A whole country asleep: a village, the wood, a lake under northern lights, hills that snore, and one lamp that still burns.
/// </summary>
sealed class Landscape(SceneBuilder scene, Artwork sheet, GameObject land)
{
    /// <summary>From the left edge of the first picture to the right edge of the last.</summary>
    const float From = -12, To = 180;

    const float LakeFrom = 72, LakeTo = 104;

    /// <summary>The boats' bay, among the places.</summary>
    const float BayFrom = 42, BayTo = 64;

    /// <summary>
    /// Shares of the land's way. A layer with a small share needs less scenery for the same flight.
    /// </summary>
    const float Peaks = 0.08f, Hills = 0.25f, Places = 0.6f;

    static readonly Color shade = new(176, 160, 214), dusk = new(206, 196, 232);

    /// <summary>What stands where on the way, and how large.</summary>
    static readonly (string What, float At, float Size)[] places =
    [
        ("house", -6.5f, 1), ("lamp", -1.5f, 0.9f), ("boot", 2.5f, 0.95f), ("house", 7.5f, 0.8f), ("pines", 11.5f, 0.7f),
        ("house", 15, 1.05f), ("lamp", 18.5f, 0.9f), ("pines", 22, 1), ("pines", 26, 1.25f), ("pines", 30, 0.9f), ("boot", 34.5f, 0.75f),
        ("pines", 38, 1.2f), ("pines", 41, 0.7f), ("mill", 42.8f, 0.7f), ("boat", 50, 1), ("boat", 55, 0.7f), ("pines", 63, 0.7f),
        ("house", 67, 0.85f), ("pines", 71.5f, 1), ("mill", 77, 0.9f), ("pines", 82, 1.1f), ("boot", 87, 0.9f), ("pines", 92, 0.85f),
        ("pines", 99, 1.15f), ("lamp", 103.5f, 0.9f),
    ];

    public void Build()
    {
        GameObject lights = Layer("northern lights", 0.06f, 7), peaks = Layer("peaks", Peaks, 5), hills = Layer("hills", Hills, 4),
            stops = Layer("places", Places, 2);
        // The two lights differ in stretch and in seconds, 7 and 9, so they do not sway in step.
        Put("aurora", lights, new Vector3(5.5f, 1.2f, 0), 1.3f).Add(new Sway { Stretch = 0.12f, Seconds = 7 });
        Put("aurora", lights, new Vector3(11.5f, 1.9f, 0), 1.1f).Add(new Sway { Stretch = 0.15f, Seconds = 9 });
        for (int i = 0; i < 6; i++) Put("peaks", peaks, new Vector3(-9 + 6.6f * i, -2.5f + 0.3f * (i % 2), 0), 0.7f + 0.2f * (i % 2));
        // Of the seven hills, numbers 1 and 4 are the sleeping ones.
        for (int i = 0; i < 7; i++)
            Put(i % 3 == 1 ? "sleeping-hill" : "hill", hills, new Vector3(-8 + 10.5f * i, -3.4f, 0), 1).HopOnPress();

        GameObject bay = Put("ice", stops, new Vector3((BayFrom + BayTo) / 2, -3.4f, 0), 1);
        bay.LocalScale = new Vector3(1.25f, 1, 1);
        bay.Need<SpriteRenderer>().Color = shade;
        // At a share of 0.6 the land's 180 shrink to 108, and 10 more cover the edge.
        for (float x = From; x < To * Places + 10; x += 10)
        {
            // Leaves the ice of the bay open: the drifts at 48 and 58 are dropped, those at 38 and
            // 68 stay.
            if (x is > BayFrom and < BayTo) continue;
            GameObject drift = Put("drift", stops, new Vector3(x, -3.75f, 0), 1);
            // The nearer ones hide the rest.
            drift.LocalScale = new Vector3(1, 0.6f, 1);
            drift.Need<SpriteRenderer>().Color = shade;
        }

        foreach ((string what, float at, float size) in places)
        {
            GameObject place = Put(what, stops, new Vector3(at, -3.6f, 0), size);
            place.HopOnPress().Need<SpriteRenderer>().Color = dusk;
            if (what != "mill") continue;
            // A child of the mill, so it shrinks and hops along. On a mill of size 0.7 the sails
            // sit 1.89 above its foot.
            GameObject sails = Put("sails", place, new Vector3(0, 2.7f, 0), 0.8f);
            sails.Add<AnimationPlayer>(p => p.Add(FlightActs.Turn));
        }
        AddGround();
    }

    void AddGround()
    {
        GameObject ice = scene.Add("lake", land);
        // Two sheets, centred on 80 and 96.
        for (float x = LakeFrom; x < LakeTo; x += 16) Put("ice", ice, new Vector3(x + 8, -4, 0), 1);
        // Drifts may reach 5 into the lake from either shore. In steps of 10 from -12 that leaves
        // out 78, 88 and 98.
        for (float x = From; x < To; x += 10)
            if (x is < LakeFrom + 5 or > LakeTo - 5)
                Put("drift", land, new Vector3(x, -4.2f, 0), 1);
    }

    GameObject Layer(string name, float share, float depth)
    {
        // Added without the land as parent, since it would otherwise move with the land at full
        // speed.
        GameObject layer = scene.Add(name);
        layer.LocalPosition = new Vector3(0, 0, depth);
        layer.Add(new Distance { share = share, land = land });
        return layer;
    }

    GameObject Put(string what, GameObject on, Vector3 place, float size)
    {
        GameObject thing = scene.Add(what, on);
        (thing.LocalPosition, thing.LocalScale) = (place, new Vector3(size));
        thing.Add(new SpriteRenderer { Sprite = sheet.Piece(what).Need<SpriteRenderer>().Sprite });
        return thing;
    }
}
