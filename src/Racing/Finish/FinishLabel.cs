/*
 * Lays out what the finish announces, either as up to a few pictures with numbers or as rows of
 * small icons. Show fills the prepared places and hides the rest; ShowIcons first calls it with
 * nothing and then makes its own copies. Both begin with Appear, which clears the icons of the
 * last kind and brings the label back to full size after Hide has shrunk it.
 */
namespace Pao.Racing;

/// <summary>Something counted: its picture, and how much there is of it.</summary>
public readonly record struct Counted(Sprite? Picture, string Amount, Color Ink)
{
    public Counted(Sprite? picture, int amount) : this(picture, amount.ToString(), Color.White) { }
}

/// <summary>Says with pictures and numbers what is counted next.</summary>
public sealed class FinishLabel : Component
{
    const float Apart = 2.4f, PictureSize = 1.1f, Gap = 0.15f;

    /// <summary>Of the room for many small pictures.</summary>
    const float Width = 5.4f, RowHeight = 0.95f, MostIconSize = 1.1f;

    const int MostInRow = 8;

    /// <summary>Each has a picture, and beside it a number.</summary>
    public List<(SpriteRenderer Picture, Label Number)> places = [];

    /// <summary>
    /// Copies made by ShowIcons; Appear destroys them before the next kind is shown.
    /// </summary>
    readonly List<GameObject> icons = [];

    public void Show(params Counted[] things)
    {
        Appear();
        for (int i = 0; i < places.Count; i++)
        {
            (SpriteRenderer picture, Label number) = places[i];
            bool isUsed = i < things.Length;
            picture.GameObject.IsActive = number.GameObject.IsActive = isUsed;
            if (!isUsed) continue;
            // Centred on the label: two things stand at -1.2 and 1.2, three at -2.4, 0 and 2.4.
            float x = (i - (things.Length - 1) / 2f) * Apart;
            picture.Sprite = things[i].Picture;
            // The longer side becomes PictureSize and the shape is kept: a sprite of 2 by 0.5 is
            // scaled by 0.55.
            if (picture.Sprite is { } sprite) picture.LocalScale = new Vector3(PictureSize / MathF.Max(sprite.Size.X, sprite.Size.Y));
            (number.Text, number.Color) = (things[i].Amount, things[i].Ink);
            // Picture, gap and number are centred on x as one. The text must be set by now, since
            // its width is measured: a number 0.85 wide puts the picture at x - 0.5 and itself at
            // x + 0.625.
            picture.LocalPosition = new Vector3(x - (number.TextSize.X / Screen.UnitsPerWorldUnit + Gap) / 2, 0, 0);
            number.LocalPosition = new Vector3(x + (PictureSize + Gap) / 2, 0, 0);
        }
    }

    /// <summary>A small picture for each, in rows: who can't count sees them all.</summary>
    public void ShowIcons(IReadOnlyList<GameObject> templates)
    {
        Show();
        // Both divisions round up: 17 icons need 3 rows of at most 6. There must be at least one
        // template, as none would give zero rows to divide by.
        int rows = (templates.Count + MostInRow - 1) / MostInRow, inRow = (templates.Count + rows - 1) / rows;
        // With 17 icons apart is 5.4 / 6 = 0.9, and size is 1.9 / 3, about 0.63, so that three
        // rows fit the height.
        float apart = MathF.Min(MostIconSize, Width / inRow), size = MathF.Min(apart, rows > 1 ? 2 * RowHeight / rows : MostIconSize);
        foreach ((int i, GameObject template) in templates.Index())
        {
            GameObject icon = template.Copy(GameObject);
            // The last row may be shorter and is centred by its own count: of 17 it holds 5.
            int row = i / inRow, inThisRow = Math.Min(inRow, templates.Count - row * inRow);
            Vector2 drawn = icon.Need<SpriteRenderer>().Area.Size;
            icon.LocalPosition = new Vector3((i % inRow - (inThisRow - 1) / 2f) * apart, ((rows - 1) / 2f - row) * size, 0);
            icon.LocalScale = new Vector3(size * 0.92f / MathF.Max(drawn.X, drawn.Y));
            icon.Need<SpriteRenderer>().SortingOrder = 1;
            icon.IsActive = true;
            // Grows to the scale set above, so it comes after it. Each starts 0.06 seconds after
            // the one before.
            icon.ScaleFrom(0, 0.4f, Ease.OutBack).Delay(0.06f * i);
            icons.Add(icon);
        }
    }

    /// <summary>
    /// Switched off only when the shrinking is over; the scale stays at 0 until Appear resets it.
    /// </summary>
    public void Hide() => this.ScaleTo(0, 0.2f, Ease.InBack).Then(() => GameObject.IsActive = false);

    void Appear()
    {
        foreach (GameObject icon in icons) icon.Destroy();
        icons.Clear();
        GameObject.IsActive = true;
        LocalScale = Vector3.One;
        this.ScaleFrom(0.1f, 0.4f, Ease.OutBack);
    }
}
