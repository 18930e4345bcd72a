namespace Pao.Goos.Tower;

/// <summary>Two baskets hang on one boom. Only gooey fits through the drainpipe, so he is the counterweight.</summary>
sealed class Coastcastle13 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Carousel("basket-out", "basket-in");
        level.Pipe("drainpipe");
        level.Button("rose", opens: level.Door("door", staysOpen: true), limit: 2); // nobody bathes before both are here
    }
}
