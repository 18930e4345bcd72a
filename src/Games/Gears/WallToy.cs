/*
 * Hangs one driving wheel with a mouse in it and three loose wheels with faces. Hang makes each
 * wheel through Add, which gives it a body, two triggers and a GP_Gear. The finished gear is then
 * handed to Upright or Singer, which read each frame whether it turns.
 */
namespace Pao.Games.Gears;

/// <summary>A mouse in its wheel hangs on the wall beside the shelf, and lends its turn to every wheel that is put next to it.</summary>
static class WallToy
{
    const float Scale = 0.5f, Hub = 0.2f, Rim = 0.2f;

    /// <summary>
    /// The places leave the wheels apart at first: the nearest to the driver is about 1.57 away,
    /// while their radii at half scale add up to 1.
    /// </summary>
    static readonly (int Teeth, GP_Gear.Size Size, Vector2 Place)[] loose =
    [
        (8, GP_Gear.Size.Small, new(-7.05f, 1.6f)), (12, GP_Gear.Size.Medium, new(-8.6f, 0.35f)),
        (8, GP_Gear.Size.Small, new(-7.2f, 0.3f)),
    ];

    public static void Hang(SceneBuilder scene)
    {
        GP_Gear driver = Add(scene, "driver", 12, new(-8.55f, 2.05f), GP_Gear.Size.Medium);
        (driver.type, driver.rotatingDir) = (GP_Gear.GearType.Driver, 1);
        GearsScene.AddPiece(scene, "mouse", driver.GameObject).Add(new Upright { wheel = driver });
        foreach ((int teeth, GP_Gear.Size size, Vector2 place) in loose)
        {
            GP_Gear gear = Add(scene, $"wheel-{teeth}", teeth, place, size);
            GameObject face = GearsScene.AddPiece(scene, "face", gear.GameObject);
            GameObject asleep = GearsScene.AddPiece(scene, "asleep", face), singing = GearsScene.AddPiece(scene, "singing", face);
            face.Add(new Singer { wheel = gear, asleep = asleep, singing = singing });
        }
    }

    static GP_Gear Add(SceneBuilder scene, string name, int teeth, Vector2 place, GP_Gear.Size size)
    {
        GameObject piece = GearsScene.AddTicklishWheel(scene, name);
        (piece.LocalPosition, piece.LocalScale) = (new Vector3(place, 0), new Vector3(Scale));
        piece.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        piece.Add(new CircleCollider2D { Radius = Hub, IsTrigger = true });
        // Reaches just past the tips of the teeth: 12 of them give 1.2 + 0.2 = 1.4, before the
        // piece is scaled by half.
        piece.Add(new CircleCollider2D { Radius = Wheel.RadiusOf(teeth) + Rim, IsTrigger = true });
        return piece.Add(new GP_Gear { type = GP_Gear.GearType.Normal, size = size });
    }
}
