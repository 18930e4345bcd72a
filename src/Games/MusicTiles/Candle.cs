/*
 * Builds a music tile as one object with a picture for each state, and hands the parts to its
 * MusicTile. Build adds the parts, sets those that show only later to hidden or flat, and hangs
 * two bursts of sparks on the tile. AddSparks is open to other code that wants the same sparks
 * elsewhere.
 */
namespace Pao.Games.MusicTiles;

/// <summary>What a tile is made of. All of it stands on the candle's foot.</summary>
static class Candle
{
    /// <summary>As wide as its lane, for small fingers.</summary>
    const float TouchWidth = 2.5f;

    static readonly Color marked = new(255, 205, 96);

    /// <summary>
    /// The tile comes back inactive, so whoever uses it has to switch it on.
    /// </summary>
    public static GameObject Build(SceneBuilder scene)
    {
        GameObject candle = scene.Add("tile");
        candle.IsActive = false;
        // The parts are added in the order written here, and the place of the foot further down
        // depends on where the flame stands among them.
        return candle.Add(new MusicTile
        {
            changeColor = marked,
            tileGraphic = AddPart("candle"),
            playingGraphic = AddPart("shine"),
            wrongHitGraphic = AddPart("soot"),
            top = AddPart("top"),
            flame = AddPart("flame"),
            pointingHand = AddPart("mitten"),
        }, tile =>
        {
            AddPart("foot").SiblingIndex = tile.flame.SiblingIndex; // behind the flame, and the mitten that shows the way
            // Only the candle itself takes the touch, and its area is wider than the other parts
            // need.
            tile.tileGraphic.Add(new BoxCollider2D { Size = new Vector2(TouchWidth, 1), IsTrigger = true });
            tile.tileGraphic.OnPress(tile, t => t.OnTouchStart());
            // With no height the shine can't be seen, though it is active; it shows once its Y
            // scale grows.
            tile.playingGraphic.LocalScale = new Vector3(1, 0, 1);
            tile.pointingHand.LocalPosition = new Vector3(0.2f, 0.9f, 0);
            tile.wrongHitGraphic.IsActive = tile.flame.IsActive = tile.pointingHand.IsActive = false;
            // Fourteen fast sparks burst one unit up, and eight slower ones at the foot.
            AddSparks(scene, candle, 14, 4).GameObject.LocalPosition = new Vector3(0, 1, 0);
            AddSparks(scene, candle, 8, 2.5f);
        }).GameObject;

        GameObject AddPart(string piece)
        {
            GameObject part = scene.Add(piece, candle);
            part.Add(new SpriteRenderer { Sprite = scene.Sprite("candles.svg", piece) });
            return part;
        }
    }

    /// <summary>
    /// The given speed is the upper limit: 4 lets sparks fly at 2 to 4. Nothing is seen until
    /// somebody plays the system, and each spark swells from 0.4 to its full size before it shrinks
    /// away.
    /// </summary>
    public static ParticleSystem AddSparks(SceneBuilder scene, GameObject place, int count, float speed) =>
        scene.Add("sparks", place).Add(new ParticleSystem
        {
            Sprite = scene.Sprite("candles.svg", "spark"),
            Colors = [new(255, 241, 194), new(255, 217, 120), new(245, 142, 108)],
            SingleBurst = count,
            Duration = 1,
            PlaysByItself = false,
            Speed = (speed / 2, speed),
            Direction = (0, 360),
            Drag = 2.5f,
            Gravity = 1.5f,
            Lifetime = (0.5f, 1),
            Size = (0.3f, 0.7f),
            Spin = (-200, 200),
            SizeOverLife = [0.4f, 1, 0],
        });
}
