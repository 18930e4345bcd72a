using System.Xml;
using System.Xml.Linq;

namespace Pao.Rooms.Hall;

/// <summary>
/// Shows the weather that a real town has at this moment; where nobody can tell, it makes some up. The service's address and key are
/// the settings "weather_address" and "weather_key".
/// </summary>
public sealed class WeatherObjectController : Component
{
    /// <summary>Bytes. A real answer has one thousand, and reading a deeply nested one takes long.</summary>
    const int LongestAnswer = 8 << 10;

    public string City = "";

    public required List<GameObject> clouds, rain, snow, fog, thunder;

    /// <summary>What the service answered last.</summary>
    public string? weatherId;

    public void SetWeather(string weather)
    {
        switch (weather)
        {
            case ['2', ..]: Show("It's thunder", thunder, clouds); break;
            case ['3', ..]: Show("Drizzling water", rain, clouds); break;
            case ['5', ..]: Show("Raining", rain, clouds); break;
            case ['6', ..]: Show("It's snowing", snow, clouds); break;
            case ['7', ..]: Show("It's foggy", fog, clouds); break;
            case "800": Show("Clear skies"); break;
            case "804": Show("Overcast", clouds); break;
            case ['8', ..]: Show("Some clouds", [Chance.Pick(clouds)]); break;
        }
    }

    public void ActivateObjects(List<GameObject> objects, bool state)
    {
        foreach (GameObject o in objects) o.IsActive = state;
    }

    protected override void Start() => StartRoutine(LookUp());

    void Show(string message, params List<GameObject>[] groups)
    {
        foreach (List<GameObject> group in groups) ActivateObjects(group, true);
        Log.Info(message);
    }

    IEnumerator<Wait> LookUp()
    {
        foreach (List<GameObject> group in (List<GameObject>[])[clouds, rain, snow, fog, thunder]) ActivateObjects(group, false);

        if (Address() is not { } address)
        {
            MakeUp("No weather service is set up, so the weather is made up.");
            yield break;
        }
        using WebRequest request = Web.Get(address, largest: LongestAnswer);
        yield return Wait.For(request);
        // The request's own words may hold the address, and with it the key.
        if (request.Failed) MakeUp("ERROR: the weather service cannot be reached");
        else if (request.Status is < 200 or > 299) MakeUp($"ERROR: the weather service answered {request.Status}");
        else if (Read(request.Bytes) is { } id)
        {
            weatherId = id;
            Log.Info("Weather ID: " + id);
            SetWeather(id);
        }
    }

    public void SetCity() => throw new NotImplementedException("The town is set before the app starts.");

    void MakeUp(string reason)
    {
        Log.Info(reason);
        SetWeather($"{Chance.Next(2, 8)}");
    }

    /// <summary>Null where there is no service, or none that keeps the key secret on its way.</summary>
    string? Address()
    {
        if (Settings.Get("weather_address") is not { Length: > 0 } service || Settings.Get("weather_key") is not { Length: > 0 } key)
            return null;
        if (Uri.TryCreate(service, UriKind.Absolute, out Uri? uri) && Web.IsSafe(uri))
            return $"{service.TrimEnd('/')}/data/2.5/weather?q={Uri.EscapeDataString(City)}&mode=xml&APPID={Uri.EscapeDataString(key)}";
        Log.Warning("The setting weather_address must begin with https://, so it is not used.");
        return null;
    }

    string? Read(byte[] answer)
    {
        try
        {
            using var reader = XmlReader.Create(new MemoryStream(answer), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit });
            XElement root = XElement.Load(reader);
            string? number = root.Name == "current" ? (string?)root.Element("weather")?.Attribute("number") : null;
            if (number is { Length: > 0 }) return number;
            Log.Warning("The weather service's answer says nothing about the weather.", this);
        }
        catch (XmlException)
        {
            Log.Warning("The weather service's answer cannot be read.", this);
        }
        return null;
    }
}
