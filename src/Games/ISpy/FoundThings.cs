namespace Pao.Games.ISpy;

/// <summary>The shelves in the trunk's lid. All that is found stands there, and the rest is a shadow.</summary>
[Requires(typeof(AudioSource))]
public sealed class FoundThings : Component
{
    static readonly Color shadow = new(31, 74, 88, 110);

    public required SpriteRenderer[] pictures;

    /// <summary>The picture below it can be touched.</summary>
    public bool IsUp => Need<Animator>().CurrentState == TrunkMoves.Open;

    public void Keep(Sprite thing) => Array.Find(pictures, picture => picture.Sprite == thing)!.Color = Color.White;

    public void Rattle()
    {
        GameObject.PunchRotation(1, 0.4f);
        Need<AudioSource>().PlayOneShot(GameObject.GetInParents<SoundShelf>()!.Find("rattle"));
    }

    protected override void Start()
    {
        foreach (SpriteRenderer picture in pictures) picture.Color = shadow;
    }
}
