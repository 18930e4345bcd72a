namespace Pao.Rooms.Party;

/// <summary>Where the dancers' songs come from. Its cone jumps with each beat, and it dresses up for them.</summary>
static class Loudspeaker
{
    public static void Hang(SceneBuilder scene, Artwork room, AudioSource songs)
    {
        GameObject box = room.Piece("speaker"), eyes = room.Piece("speaker-eyes");
        Widget("speaker-cone").GameObject.Add(new AudioSyncScale
        {
            syncSource = songs,
            bias = 3,
            timeStep = 0.3f,
            scaleTime = 0.1f,
            restSmoothTime = 0.12f,
            beatScale = new Vector2(1.28f),
        });

        Image thought = Widget("speaker-note");
        thought.Color = Color.Transparent;
        box.AddSound(scene.Sound("speaker"));
        var thoughts = thought.GameObject.Add(new SpriteSwitcherCanvas
        {
            sprites = [Picture("speaker-note"), Picture("speaker-heart"), null],
        });
        box.OnTap(thoughts, t => t.ChangeSprite());
        box.AddOnTap<PlayAttachedAudio>(b => b.PlayAudio());

        var glasses = eyes.Add(new SpriteSwitcher
        {
            sprites = [Picture("speaker-eyes"), Picture("speaker-stars"), Picture("speaker-shades")],
            randomizeOrder = true,
        });
        box.OnPress(glasses, g => g.ChangePic());

        Sprite Picture(string piece) => room.Piece(piece).Need<SpriteRenderer>().Sprite!;

        // Canvases count in design units, drawings in world units. The hub lifts a canvas over the drawing, where these don't belong.
        Image Widget(string piece)
        {
            GameObject holder = scene.Add("widget", box);
            holder.LocalScale = new Vector3(1 / Screen.UnitsPerWorldUnit);
            holder.Position = room.Piece(piece).Position;
            holder.Add<Canvas>(c => c.OverrideSorting = true);
            Image image = scene.Add(piece + " on canvas", holder).Add(new Image { Sprite = Picture(piece), IsTouchTarget = false });
            image.Rect.Pivot = Picture(piece).Pivot;
            image.SetNativeSize();
            return image;
        }
    }
}
