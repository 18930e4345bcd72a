using Newtonsoft.Json;
using Newtonsoft.Json.Bson;

namespace Mox.Kaprio.JSON;

/// <summary>Data objects as compact text. What of them is kept: see <see cref="EmulateScenaSerializationContractResolver"/>.</summary>
public static class JSONWrapper
{
    public static string Serialize(object? indata) =>
        JsonConvert.SerializeObject(indata, EmulateScenaSerializationContractResolver.GetSettings());

    /// <summary>None for the text "null".</summary>
    public static T? Deserialize<T>(string text) =>
        JsonConvert.DeserializeObject<T>(text, EmulateScenaSerializationContractResolver.GetSettings());
}

/// <summary>Data objects as bytes, by their public fields and properties.</summary>
public static class BSONWrapper
{
    public static byte[] Serialize(object obj)
    {
        var buffer = new MemoryStream();
        using (var writer = new BsonDataWriter(buffer)) new JsonSerializer().Serialize(writer, obj);
        return buffer.ToArray();
    }

    public static T? Deserialize<T>(byte[] data)
    {
        using var reader = new BsonDataReader(new MemoryStream(data));
        return new JsonSerializer().Deserialize<T>(reader);
    }
}
