using System.Globalization;

namespace Pao.Shell;

/// <summary>
/// Keeps small fingers out of what is for grown-ups, who answer a multiplication. A child leaves by the red cross, a tap beside it or the
/// back key.
/// <code>
/// ParentsGate gate = ParentsGate.Build(scene);
/// gate.OnPassed.Add(table, t => t.ForgetAllStars());
/// room.Piece("bin").OnTap(gate, g => g.Ask());
/// </code>
/// Where the sum is a part of a screen, it <see cref="staysOpen"/>, and the screen looks at <see cref="IsPassed"/>.
/// </summary>
public sealed class ParentsGate : Component
{
    const int Patience = 3;
    const float TimeToSeeAnswer = 0.7f;

    /// <summary>What the two factors are drawn from; the last ones belong to it.</summary>
    public (int Least, int Most) first = (1, 8), second = (2, 8);

    public string format = "{0}x{1}=";

    /// <summary>Neither a right answer nor a child closes it, and nothing behind it is covered.</summary>
    public bool staysOpen;

    GateLook look = null!;
    string product = "";
    int mistakes;
    bool isResting;

    /// <summary>Asks for the back key before the app takes it for itself.</summary>
    public ParentsGate() => Order = -1;

    public SceneEvent OnPassed { get; } = new();

    /// <summary>"7x3="</summary>
    public string Question { get; private set; } = "";

    /// <summary>What has been typed so far.</summary>
    public string Answer { get; private set; } = "";

    public bool IsOpen => GameObject.IsActive;

    public bool IsPassed => IsOpen && Answer != "" && Answer == product;

    public static ParentsGate Build(SceneBuilder scene)
    {
        GameObject stage = Overlay.Build(scene, depth: 90, "Parents' gate").GameObject;
        stage.IsActive = false;
        stage.Add<OnlyTapped>();
        return stage.Add<ParentsGate>(gate => gate.look = GateLook.Build(scene, gate));
    }

    /// <summary>Comes with a new question.</summary>
    public void Ask()
    {
        GameObject.IsActive = true;
        mistakes = 0;
        DrawQuestion();
        look.Come(isAlone: !staysOpen);
    }

    public void Leave()
    {
        if (!staysOpen) StartRoutine(Close());
    }

    public void Type(int digit)
    {
        if (isResting || Answer.Length == product.Length) return;
        Answer += digit;
        look.Write(Question, Answer, product.Length);
        if (IsPassed) StartRoutine(Pass());
        else if (Answer.Length == product.Length) StartRoutine(Refuse());
    }

    public void Wipe()
    {
        if (isResting) return;
        if (Answer != "") Answer = Answer[..^1];
        look.Wipe(Question, Answer, product.Length);
    }

    protected override void Update()
    {
        if (!staysOpen && Input.TakeBack()) Leave();
    }

    protected override void OnDisable() => isResting = false;

    void DrawQuestion()
    {
        int a = Chance.Next(first.Least, first.Most + 1), b = Chance.Next(second.Least, second.Most + 1);
        Question = string.Format(CultureInfo.InvariantCulture, format, a, b);
        (product, Answer) = ((a * b).ToString(CultureInfo.InvariantCulture), "");
        look.Write(Question, Answer, product.Length);
        look.Peep();
    }

    IEnumerator<Wait> Pass()
    {
        look.Greet();
        OnPassed.Invoke();
        if (staysOpen) yield break;
        isResting = true;
        yield return Wait.RealSeconds(TimeToSeeAnswer);
        yield return Wait.For(Close());
    }

    /// <summary>Another question, so that nobody gets through by trying all numbers. Who goes on guessing is a child.</summary>
    IEnumerator<Wait> Refuse()
    {
        isResting = true;
        look.Refuse();
        yield return Wait.RealSeconds(TimeToSeeAnswer);
        isResting = false;
        if (++mistakes >= Patience && !staysOpen) yield return Wait.For(Close());
        else DrawQuestion();
    }

    IEnumerator<Wait> Close()
    {
        isResting = true;
        yield return Wait.For(look.Go());
        GameObject.IsActive = false;
    }
}
