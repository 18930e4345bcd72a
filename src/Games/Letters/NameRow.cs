namespace Pao.Games.Letters;

/// <summary>A strip of paper below the tray. Blocks that are dragged there write a name, which stays. A tap takes a letter away.</summary>
public sealed class NameRow : Component
{
    const string Key = "LetterGame_Name";
    const int Longest = 10, InHand = 12, OnPaper = 7;
    const float Height = 0.68f, Apart = 0.95f, Held = 1.1f, PaperTop = -3.9f;

    static readonly Vector3 middle = new(0, -4.75f, 0);
    static readonly Color[] paints = [new(222, 91, 71), new(65, 112, 155), new(212, 135, 58), new(78, 156, 148), new(181, 96, 122)];

    public LetterPronouncer pronouncer = null!;
    public AudioSource click = null!;

    readonly List<GameObject> letters = [];
    GameObject? held;
    Letter? heldLetter;
    int finger;

    /// <summary>Whatever may be stored, it is a name that fits on the paper.</summary>
    public string Text => string.Concat(Preferences.GetString(Key).Where(Alphabet.IsLetter).Take(Longest));

    public void Lift(TableShape block, Gesture gesture)
    {
        if (held != null) return;
        (heldLetter, finger) = (Alphabet.Letters[block.id - 1], gesture.Finger);
        held = Letter.Write(heldLetter.Sign.ToString(), GameObject, Held, paints[Text.Length % paints.Length], order: InHand);
        held.Position = gesture.WorldPoint(-Camera.Main!.Position.Z);
        click.Play();
    }

    public void Carry(Gesture gesture)
    {
        if (held != null && gesture.Finger == finger) held!.Position = gesture.WorldPoint(-Camera.Main!.Position.Z);
    }

    public void Drop(Gesture gesture)
    {
        if (held == null || gesture.Finger != finger) return;
        bool isOnPaper = held!.Position.Y < PaperTop && Text.Length < Longest;
        held!.Destroy();
        held = null;
        if (!isOnPaper) return;
        Preferences.SetString(Key, Text + heldLetter!.Sign);
        Write();
        letters[^1].PunchScale(0.4f, 0.6f);
        pronouncer.SayName(heldLetter);
    }

    public void Remove(GameObject letter)
    {
        Preferences.SetString(Key, Text.Remove(letters.IndexOf(letter), 1));
        click.Play();
        Write();
    }

    protected override void Start() => Write();

    void Write()
    {
        foreach (GameObject letter in letters) letter.Destroy();
        letters.Clear();
        for (int i = 0; i < Text.Length; i++)
        {
            GameObject letter = Letter.Write(Text[i].ToString(), GameObject, Height, paints[i % paints.Length], order: OnPaper);
            letter.LocalPosition = middle + new Vector3((i - (Text.Length - 1) / 2f) * Apart, 0, 0);
            letter.OnTap(this, (row, l) => row.Remove(l), letter);
            letters.Add(letter);
        }
    }
}
