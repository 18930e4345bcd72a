namespace Pao.Goos.Tower;

/// <summary>One button turns the paddle wheel left, the other right. Paddle your friend across the pool.</summary>
sealed class Coastcastle03 : Level
{
    public override void Build(LevelBuilder level)
    {
        FreeTurningRevolverScript wheel = level.PaddleWheel("wheel", 45, 135, 225, 315);
        level.TurningButton("left", wheel, isClockwise: false);
        GameObject door = level.Door("door", staysOpen: true);
        level.TurningButton("right", wheel, isClockwise: true).targets.Add(door);
        level.Riddle.Open("door", now => now.IsPressed("right"));
        level.Riddle.Extras.Add("door"); // it only sees to it that somebody turns the wheel before he bathes
        level.Riddle.Open("pool", now => now.IsPressed("left") || now.IsPressed("right"));
        level.Riddle.Extras.Add("door"); // it only sees to it that somebody turns the wheel before he bathes
    }
}
