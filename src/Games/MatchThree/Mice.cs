namespace Pao.Games.MatchThree;

/// <summary>No sooner is the crate empty than a choir of mice moves in.</summary>
public sealed class Mice : Component
{
    const float Apart = 0.035f;

    static readonly Color[] furs = [Color.White, new(255, 226, 200), new(214, 226, 244)];

    public required Match3Manager board;

    /// <summary>Inactive, to be copied for each cell.</summary>
    public required GameObject mouse;

    readonly List<GameObject> choir = [];

    public void MoveIn() => StartRoutine(Gather());

    public void MoveOut()
    {
        StopAllRoutines();
        foreach (GameObject singer in choir) singer.Destroy();
        choir.Clear();
    }

    IEnumerator<Wait> Gather()
    {
        for (int y = 0; y < board.ySize - 1; y++)
            for (int x = 0; x < board.xSize; x++)
            {
                if (y == 0 && Math.Abs(x - board.xSize / 2) <= 1) continue; // The buttons come there.
                GameObject singer = mouse.Copy(GameObject, board.tiles[x, y].Position + new Vector3(0, mouse.LocalPosition.Y, 0));
                singer.Need<SpriteRenderer>().Color = furs[(x + 2 * y) % furs.Length];
                singer.Need<Mouse>().note = x;
                singer.IsActive = true;
                choir.Add(singer);
                yield return Wait.Seconds(Apart);
            }
    }
}

/// <summary>Ducks when it is touched, and sings its note: from left to right, up the scale.</summary>
[Requires(typeof(AudioSource))]
public sealed class Mouse : Component
{
    static readonly float[] scale = [1, 1.122f, 1.26f, 1.498f, 1.682f, 2, 2.245f];

    public int note;
    public required Clip squeak;

    public void Sing()
    {
        AudioSource voice = Need<AudioSource>();
        voice.Pitch = scale[note % scale.Length];
        voice.PlayOneShot(squeak);
        LocalScale = new Vector3(1, 0.15f, 1);
        this.ScaleTo(1, 0.45f, Ease.OutBack);
    }

    protected override void Start() => Sing();
}
