namespace Pao.Games.MusicTiles;

/// <summary>What a tile is made of. All of it stands on the candle's foot.</summary>
static class Candle
{
    /// <summary>As wide as its lane, for small fingers.</summary>
    const float TouchWidth = 2.5f;

    static readonly Color marked = new(255, 205, 96);

    public static GameObject Build(SceneBuilder scene)
    {
        GameObject candle = scene.Add("tile");
        candle.IsActive = false;
        return candle.Add<MusicTile>(tile =>
        {
            tile.changeColor = marked;
            tile.tileGraphic = AddPart("candle");
            tile.playingGraphic = AddPart("shine");
            tile.wrongHitGraphic = AddPart("soot");
            tile.top = AddPart("top");
            AddPart("foot");
            tile.flame = AddPart("flame");
            tile.pointingHand = AddPart("mitten");
            tile.tileGraphic.Add<BoxCollider2D>(b =>
                (b.Size, b.Offset, b.IsTrigger) = (new Vector2(TouchWidth, 1), new Vector2(0, 0.5f), true));
            tile.tileGraphic.OnPress(tile, t => t.OnTouchStart());
            tile.playingGraphic.LocalScale = new Vector3(1, 0, 1);
            tile.pointingHand.LocalPosition = new Vector3(0.2f, 0.9f, 0);
            tile.wrongHitGraphic.IsActive = tile.flame.IsActive = tile.pointingHand.IsActive = false;
            AddSparks(scene, candle, 14, 4).GameObject.LocalPosition = new Vector3(0, 1, 0);
            AddSparks(scene, candle, 8, 2.5f);
        }).GameObject;

        GameObject AddPart(string piece)
        {
            GameObject part = scene.Add(piece, candle);
            part.Add<SpriteRenderer>(r => r.Sprite = scene.Sprite("candles.svg", piece));
            return part;
        }
    }

    public static ParticleSystem AddSparks(SceneBuilder scene, GameObject place, int count, float speed) =>
        scene.Add("sparks", place).Add<ParticleSystem>(p =>
        {
            (p.Sprite, p.Colors) = (scene.Sprite("candles.svg", "spark"), [new(255, 241, 194), new(255, 217, 120), new(245, 142, 108)]);
            p.Rate = 0;
            p.Burst = count;
            p.Loops = false;
            p.PlaysByItself = false;
            p.Duration = 1;
            p.Speed = (speed / 2, speed);
            p.Direction = (0, 360);
            p.Drag = 2.5f;
            p.Gravity = 1.5f;
            p.Lifetime = (0.5f, 1);
            p.Size = (0.3f, 0.7f);
            p.Spin = (-200, 200);
            p.SizeOverLife = [0.4f, 1, 0];
        });
}
