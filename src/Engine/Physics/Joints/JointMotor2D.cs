namespace Pao.Engine;

/// <summary>
/// Drives a joint. The speed is that of the connected body as seen from the joint's own: a negative one rolls a wheel to the right.
/// </summary>
/// <param name="Speed">Degrees a second, counter-clockwise; on a slider units a second along it.</param>
/// <param name="Strength">The greatest torque or force that it may use.</param>
public readonly record struct JointMotor2D(float Speed, float Strength = 10_000);
