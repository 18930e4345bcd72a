namespace Pao.Rooms.Hall;

/// <summary>Boots in a row squeak like an organ, the small ones higher.</summary>
static class Boots
{
    const int Count = 5;

    public static void Add(SceneBuilder scene, Artwork room)
    {
        for (int boot = 1; boot <= Count; boot++)
        {
            GameObject drawn = room.Piece($"boot-{boot}");
            SpriteRenderer renderer = drawn.Need<SpriteRenderer>();
            Sprite sprite = renderer.Sprite!;
            renderer.Enabled = false;

            // The keys of a canvas are measured in design units.
            GameObject key = scene.Add("key", drawn);
            key.LocalScale = new Vector3(1 / Screen.UnitsPerWorldUnit);
            RectTransform area =
                key.Add<RectTransform>(r => (r.Pivot, r.SizeDelta) = (sprite.Pivot, sprite.Size * Screen.UnitsPerWorldUnit));
            Image picture = scene.Add("picture", key).Add(new Image { Sprite = sprite, IsTouchTarget = false });
            picture.Rect.Cover();
            key.Add<AudioSource>().Clip = scene.Sound($"boot-{boot}");
            key.Add(new PianoKey { graphics = picture.Rect });
        }
    }
}
