namespace Pao.Racing;

/// <summary>Says with pictures and numbers what is counted next.</summary>
public sealed class FinishLabel : Component
{
    const float Apart = 2.4f, PictureSize = 1.1f;

    /// <summary>Each has a picture, and below it a number.</summary>
    public List<(SpriteRenderer Picture, Label Number)> places = [];

    public void Show((Sprite?, int)[] things)
    {
        GameObject.IsActive = true;
        LocalScale = Vector3.One;
        this.ScaleFrom(0.1f, 0.4f, Ease.OutBack);
        for (int i = 0; i < places.Count; i++)
        {
            (SpriteRenderer picture, Label number) = places[i];
            bool isUsed = i < things.Length;
            picture.GameObject.IsActive = number.GameObject.IsActive = isUsed;
            if (!isUsed) continue;
            (Sprite? sprite, int count) = things[i];
            float x = (i - (things.Length - 1) / 2f) * Apart;
            picture.Sprite = sprite;
            if (sprite is not null) picture.LocalScale = new Vector3(PictureSize / MathF.Max(sprite.Size.X, sprite.Size.Y));
            picture.LocalPosition = new Vector3(x - 0.62f, 0, 0);
            number.Text = count.ToString();
            number.LocalPosition = new Vector3(x + 0.6f, 0, 0);
        }
    }

    public void Hide() => this.ScaleTo(0, 0.2f, Ease.InBack).Then(() => GameObject.IsActive = false);
}
