/*
 * Puts a camera texture on a raw image, sprite or mesh and can put the former picture back. Of
 * picks the subclass that fits the object, or gives null. Show and ShowOwn hold the shared rule of
 * when to keep and restore, while the subclasses only know how to read and write their kind of
 * component.
 */
namespace Mox.Kaprio;

/// <summary>The place on an object where the camera can be seen. It remembers what was there before.</summary>
abstract class CameraPane
{
    /// <summary>
    /// True from the first Show that keeps the picture until ShowOwn puts it back.
    /// </summary>
    bool isOwnKept;

    /// <summary>Null, when the object has nothing of the kind.</summary>
    public static CameraPane? Of(GameObject go, WebCamHandler.GOsTextureType type) => type switch
    {
        WebCamHandler.GOsTextureType.IsRawImageTexture => go.Get<RawImage>() is { } image ? new OfRawImage(image) : null,
        WebCamHandler.GOsTextureType.IsRendererMaterialMainTexture => go.Get<Renderer>() switch
        {
            SpriteRenderer sprite => new OfSprite(sprite),
            MeshRenderer mesh => new OfMesh(mesh),
            _ => null,
        },
        _ => null,
    };

    /// <summary>In pixels.</summary>
    public abstract Point Size { get; }

    public void Show(Texture texture, bool keepsOwn)
    {
        // Keeps only once: a second KeepOwn would overwrite the object's own picture with the
        // camera's.
        if (keepsOwn && !isOwnKept) KeepOwn();
        isOwnKept |= keepsOwn;
        Put(texture);
    }

    /// <summary>Back to what was there before the camera, if that was kept.</summary>
    public void ShowOwn()
    {
        if (!isOwnKept) return;
        isOwnKept = false;
        PutOwn();
        // The flip isn't part of what is kept, so it goes back to unflipped.
        Flip(false, false);
    }

    public abstract void Flip(bool horizontally, bool vertically);

    protected abstract void KeepOwn();
    protected abstract void PutOwn();
    protected abstract void Put(Texture texture);

    sealed class OfRawImage(RawImage image) : CameraPane
    {
        Texture? own;

        public override Point Size => image.Rect.Size.ToPoint();

        /// <summary>
        /// A flipped side starts at 1 and has size -1, so it is read from 1 down to 0 and still
        /// covers the whole picture.
        /// </summary>
        public override void Flip(bool horizontally, bool vertically) => image.UvRect = new RectF(
            horizontally ? 1 : 0, vertically ? 1 : 0, horizontally ? -1 : 1, vertically ? -1 : 1);

        protected override void KeepOwn() => own = image.Picture;
        protected override void PutOwn() => image.Picture = own;
        protected override void Put(Texture texture) => image.Picture = texture;
    }

    abstract class OfRenderer(Renderer renderer) : CameraPane
    {
        public override Point Size => ScreenAreas.Of(renderer.GameObject)?.Size ?? Point.Zero;

        public override void Flip(bool horizontally, bool vertically)
        {
            // The scale of -1 alone would read from 0 to -1; the offset of 1 moves that back to 1
            // to 0.
            renderer.OwnMaterial.TextureOffset = new Vector2(horizontally ? 1 : 0, vertically ? 1 : 0);
            renderer.OwnMaterial.TextureScale = new Vector2(horizontally ? -1 : 1, vertically ? -1 : 1);
        }
    }

    sealed class OfSprite(SpriteRenderer renderer) : OfRenderer(renderer)
    {
        Sprite? own;

        protected override void KeepOwn() => own = renderer.Sprite;
        protected override void PutOwn() => renderer.Sprite = own;

        protected override void Put(Texture texture)
        {
            // The new sprite takes over size and pivot, so the camera fills the same place.
            // Without a sprite there is no size to take, and nothing is shown; the same texture
            // again makes no new sprite.
            if (renderer.Sprite is { } shown && shown.Texture != texture)
                renderer.Sprite = new Sprite { Texture = texture, Size = shown.Size, Pivot = shown.Pivot };
        }
    }

    sealed class OfMesh(MeshRenderer renderer) : OfRenderer(renderer)
    {
        Texture? own;

        protected override void KeepOwn() => own = renderer.Texture;
        protected override void PutOwn() => renderer.Texture = own;
        protected override void Put(Texture texture) => renderer.Texture = texture;
    }
}
