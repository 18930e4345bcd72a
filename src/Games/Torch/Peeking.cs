namespace Pao.Games.Torch;

/// <summary>A pair of eyes that shine in the dark now and then, and can't help giggling.</summary>
public sealed class Peeking : Component
{
    const float Closed = 0, Opening = 0.12f;

    public required AudioSource voice;
    public required Clip giggle;

    double stares;

    /// <summary>Caught: for a while they stay wide open.</summary>
    public void Stare()
    {
        stares = Time.Now + 1.2f;
        Open();
    }

    void Open() => GameObject.ScaleTo(Axis.Y, 1, Opening, Ease.OutBack);

    protected override void OnEnable()
    {
        GameObject.LocalScale = new Vector3(1, Closed, 1);
        StartRoutine(Peek());
    }

    IEnumerator<Wait> Peek()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Float(0.8f, 3.5f));
            Open();
            if (Chance.OneIn(4)) voice.PlayOneShot(giggle, 0.35f);
            do yield return Wait.Seconds(Chance.Float(0.9f, 1.6f));
            while (Time.Now < stares);
            GameObject.ScaleTo(Axis.Y, Closed, Opening, Ease.InOutSine);
        }
    }
}
