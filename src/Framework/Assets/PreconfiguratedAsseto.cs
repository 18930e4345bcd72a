namespace Mox.Kaprio;

/// <summary>The one asset of its type under "Preconfigured", loaded when first asked for.</summary>
public abstract class PreconfiguratedAsseto<FINAL_TYPE> : DebuggableAsseto where FINAL_TYPE : PreconfiguratedAsseto<FINAL_TYPE>
{
    static FINAL_TYPE? _instance;

    public static FINAL_TYPE Instance
    {
        get
        {
            if (_instance != null) return _instance;
            FINAL_TYPE[] found = Resources.LoadAll<FINAL_TYPE>("Preconfigured");
            _instance = found switch
            {
                [] => throw new Exception("No app configs defined! In Resources/Preconfigured!"),
                [var only] => only,
                _ => throw new Exception("Multiple app configs defined! In Resources/Preconfigured!"),
            };
            _instance.SetRuntimeValues();
            return _instance;
        }
    }

    /// <summary>Configured assets are read-only while the app runs.</summary>
    public void Save() => throw new Exception("Not implemented");

    /// <summary>Runs once, after loading.</summary>
    protected virtual void SetRuntimeValues() { }
}
