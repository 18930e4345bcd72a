using System.Text;
using System.Text.Json;

namespace Pao.Shell.Media;

/// <summary>
/// A part of a service's JSON answer. What isn't there is empty: <c>answer["data"].Items</c>, <c>answer["image"]["id"].Text</c>
/// </summary>
readonly struct Answer(JsonElement? part)
{
    public Answer this[string member] =>
        new(part is { ValueKind: JsonValueKind.Object } o && o.TryGetProperty(member, out JsonElement found) ? found : null);

    public IEnumerable<Answer> Items =>
        part is { ValueKind: JsonValueKind.Array } array ? array.EnumerateArray().Select(item => new Answer(item)) : [];

    public Answer First => Items.FirstOrDefault();

    /// <summary>As it is written: true and "true" are the same.</summary>
    public string Text => part switch
    {
        null or { ValueKind: JsonValueKind.Null } => "",
        { ValueKind: JsonValueKind.String } text => text.GetString()!,
        { } other => other.GetRawText(),
    };

    public static Answer Read(string json)
    {
        try
        {
            CheckTexts(Encoding.UTF8.GetBytes(json));
            return new Answer(JsonDocument.Parse(json).RootElement);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            Log.Warning("The media service's answer is no JSON.");
            return default;
        }
    }

    /// <summary>Parsing alone lets half characters pass, which throw as soon as somebody reads them.</summary>
    static void CheckTexts(ReadOnlySpan<byte> json)
    {
        var reader = new Utf8JsonReader(json);
        while (reader.Read())
            if (reader.TokenType is JsonTokenType.String or JsonTokenType.PropertyName)
                reader.GetString();
    }
}
