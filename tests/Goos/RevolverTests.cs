using Pao.Goos;

namespace Pao.Tests;

public class RevolverTests
{
    /// <summary>Each letter is a command: to the right or to the left.</summary>
    [Theory]
    [InlineData(true, "R", 270), InlineData(true, "RR", 270), InlineData(true, "RL", 0), InlineData(true, "L", 0)]
    [InlineData(false, "RR", 180), InlineData(false, "RRRR", 0), InlineData(false, "LLL", 270)]
    public void It_turns_by_quarters_and_as_a_pendulum_only_forth_and_back(bool isPendulum, string commands, float angle)
    {
        using var stage = new Stage();
        GameObject wall = new("wall");
        wall.Add<Rigidbody2D>(b => b.Kind = BodyKind.Kinematic);
        var revolver = wall.Add<RevolverScript>(r => (r.isPendulum, r.turnSpeed) = (isPendulum, 300));
        foreach (char command in commands)
        {
            if (command == 'R') revolver.TurnCW();
            else revolver.TurnCCW();
            stage.Wait(0.5f);
        }
        Assert.Equal(0, MathF.IEEERemainder(wall.LocalAngle - angle, 360), 0.1f);
    }
}
