namespace Pao.Games.UpsideDown;

/// <summary>What Eldur makes of it: to him, falling is flying.</summary>
public sealed class Dragon : Component
{
    const float OnGround = 2.95f, Turn = 0.22f;

    /// <summary>He says so at the first flight, and then at every so many.</summary>
    const int Modesty = 9;

    public required Character self;
    public required GameObject look;
    public required Clip request, boast, truth, thud;

    bool isFlying, isFlipped, isFree;
    int flights;

    public void Begin() => self.Say(request);

    /// <summary>Nobody is more surprised than he.</summary>
    public void FlyAtLast()
    {
        isFree = true;
        Fly();
        self.Say(truth);
    }

    public void Wince() => self.Show(Feeling.Surprise, 0.8f, aloud: true);

    protected override void Start() => Run();

    protected override void Update()
    {
        EndlessRunnerPlayerController player = EndlessRunnerPlayerController.instance;
        if (isFlipped != player.flipped)
        {
            isFlipped = player.flipped;
            look.LocalScale = new Vector3(1, -look.LocalScale.Y, 1);
            look.ScaleTo(1, Turn, Ease.OutQuad);
        }
        bool isInAir = isFree || MathF.Abs(look.Parent!.LocalPosition.Y) < OnGround;
        if (isInAir == isFlying) return;
        if (isInAir) Fly();
        else Land();
    }

    void Fly()
    {
        isFlying = true;
        self.Piece("shadow").IsActive = false;
        self.Animator.Set("Walking", false);
        self.Show(Feeling.Joy);
        if (!isFree && flights++ % Modesty == 0) self.Say(boast);
    }

    void Land()
    {
        isFlying = false;
        self.Piece("shadow").IsActive = true;
        Sound.Play(thud, 0.6f);
        Run();
    }

    void Run()
    {
        self.Show(Feeling.Calm);
        self.Animator.Set("Walking", true);
    }
}
