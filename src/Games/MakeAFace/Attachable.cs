namespace Pao.Games.MakeAFace;

/// <summary>How far one tap turns a decoration.</summary>
public enum Rotation
{
    None,
    Degrees90,
    Degrees180,
}

/// <summary>All that can be worn in one place of the snowman.</summary>
public sealed record AttachmentCategory(int categoryIndex, string categoryName, List<GameObject> items);

public sealed record AttachmentData(AttachmentCategory attachmentCategory, Rotation rotation)
{
    public float Angle => rotation switch
    {
        Rotation.Degrees90 => -90,
        Rotation.Degrees180 => -180,
        _ => 0,
    };
}

/// <summary>Something that the snowman can wear, and where its place is then.</summary>
public sealed class Attachable : Component
{
    public required AttachmentData attachmentData;
    public float xPosition, yPosition;
}
