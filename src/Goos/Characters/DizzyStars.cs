namespace Pao.Goos;

/// <summary>Goes round above the head of whoever is dizzy.</summary>
public sealed class DizzyStars : Component
{
    const int Count = 4;
    const float Speed = 4.5f, Wide = 1, Flat = 0.28f, Above = 1.15f, Size = 0.8f;

    public required Sprite star;

    readonly GameObject[] stars = new GameObject[Count];

    protected override void Awake()
    {
        for (int i = 0; i < Count; i++)
        {
            stars[i] = new GameObject("star", GameObject);
            stars[i].Add(new SpriteRenderer { Sprite = star });
        }
    }

    protected override void Update()
    {
        for (int i = 0; i < Count; i++)
        {
            (float sin, float cos) = MathF.SinCos((float)Time.Now * Speed + MathF.Tau * i / Count);
            stars[i].LocalPosition = new Vector3(cos * Wide, Above + sin * Flat, 0);
            stars[i].LocalScale = new Vector3(Size * (1 - 0.25f * sin)); // smaller where they are farther away
        }
    }
}
