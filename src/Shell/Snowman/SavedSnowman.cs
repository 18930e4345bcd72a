namespace Pao.Shell.Snowman;

/// <summary>The preferences that hold the snowman who was built last. Places and turns are those within his drawing.</summary>
public static class SavedSnowman
{
    public const string Exists = "MakeAFace";

    /// <summary>Where it is set, what else is known of the slot is out of date.</summary>
    public static string Empty(string slot) => $"MakeAFace_{slot}_empty";

    public static string Template(string slot) => $"MakeAFace_{slot}_prefab";

    public static string Position(string slot) => $"MakeAFace_{slot}_position";

    public static string Rotation(string slot) => $"MakeAFace_{slot}_rotation";

    /// <param name="number">Counted from 1.</param>
    public static string Arm(int number) => $"MakeAFace_Arm_{number}";
}
