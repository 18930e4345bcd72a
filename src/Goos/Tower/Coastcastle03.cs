namespace Pao.Goos.Tower;

/// <summary>One button turns the paddle wheel left while it is pressed, the other one right for good. Paddle your friend across.</summary>
sealed class Coastcastle03 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        FreeTurningRevolverScript wheel = level.PaddleWheel("wheel", 45, 135, 225, 315);
        level.TurningButton("left", wheel, isClockwise: false);
        GameObject turning = level.TurningWire("right", wheel, isClockwise: true);
        turning.Name = "pool"; // the gate that it opens
        level.LastingButton("right", turning, level.Door("door", staysOpen: true));
        level.Riddle.Open("pool", now => now.IsPressed("left"));
        level.Riddle.Extras.Add("door"); // it only sees to it that somebody turns the wheel before he bathes
    }
}
