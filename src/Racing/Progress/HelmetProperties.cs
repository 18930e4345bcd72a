namespace Pao.Racing;

/// <summary>A helmet with its pictures for the driver, the passengers and the garage. Some have a lamp.</summary>
public sealed record HelmetProperties(
    Sprite? driverHelmetSprite, Sprite? passengerHelmetSprite, Sprite? garageHelmetSprite, Sprite? lightSprite, int helmetIndex);
