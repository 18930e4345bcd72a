namespace Pao.Games.Memory;

/// <summary>The garden between two trees where all three scenes of the game take place.</summary>
/// <remarks>It hangs on the camera: the view of it stays the same, however far away the camera stands from the cards.</remarks>
public abstract class WashingDay : GameScene
{
    /// <summary>At this distance the camera sees exactly the size of a drawing.</summary>
    protected const float Near = 20;

    const float Far = 2 * Near;

    protected sealed override string Drawing => "garden.svg";

    protected sealed override void SetUp(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        View.IsOrthographic = false;
        View.FieldOfView = MathHelper.ToDegrees(2 * MathF.Atan(garden.Area.Height / 2 / Near));
        View.GameObject.LocalPosition = new Vector3(0, 0, -Near);
        garden.GameObject.SetParent(View.GameObject, keepWorldPlace: false);
        garden.GameObject.LocalPosition = new Vector3(0, 0, Far);
        garden.GameObject.LocalScale = new Vector3(Far / Near);

        garden.Piece("sun").Add<SunController>();
        garden.Piece("peg-bag").Add<WiggleObject>();
        garden.Prop("pegs", null, GardenLife.Rattle);
        garden.Alive("cloud", GardenLife.Cloud);
        garden.Prop("sun-face", null, GardenLife.Giggle);
        garden.Prop("squirrel", null, GardenLife.PeepOut);
        garden.Prop("house", null, GardenLife.Hop);
        foreach (string eyes in (string[])["sun-eyes", "squirrel-eyes"]) garden.Piece(eyes).Add<Blinking>();
        Furnish(scene, garden, kit);
    }

    protected abstract void Furnish(SceneBuilder scene, Artwork garden, GameKit kit);
}
