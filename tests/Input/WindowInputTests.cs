namespace Pao.Tests;

public sealed unsafe class WindowInputTests
{
    const uint MouseMotion = 0x400, MouseDown = 0x401, MouseUp = 0x402, Wheel = 0x403, FingerDown = 0x700, FingerUp = 0x701;

    static readonly delegate* unmanaged[Cdecl]<byte*, int> pushEvent =
        (delegate* unmanaged[Cdecl]<byte*, int>)SdlLibrary.Find("SDL_PushEvent");

    [Fact]
    public void What_a_window_reports_arrives_as_touches_of_the_picture()
    {
        using Stage stage = Stage.Open(_ => { });
        Rectangle before = Screen.Area;
        Screen.Area = Screen.Fit(new Point(960, 740));
        var input = new WindowInput(new Window(960, 740));
        float pinch = 0;
        Gestures.Pinch += gesture => pinch += gesture.Position.X * gesture.Pinch;

        Mouse(MouseMotion, 5, 5, button: 0);
        Mouse(MouseDown, 480, 370, button: 1);
        Mouse(MouseMotion, 480, 100, button: 1);
        Finger(FingerDown, 77, 0.25f, 0.5f);
        Mouse(MouseUp, 480, 0, button: 1);
        Mouse(MouseDown, 480, 0, button: 3);
        Finger(FingerUp, 77, 0.25f, 0.5f);
        Push(Wheel, e => *(int*)(e + 20) = 1);
        Assert.Equal(["Began 0 <960, 540>, Began 1 <480, 540>", "Ended 0 <960, 1080>, Ended 1 <480, 540>", ""], Play(3));
        Assert.True(pinch > 0);

        Finger(FingerDown, 78, 0, 0);
        Assert.Equal(["Began 0 <0, 1080>"], Play(1));
        Screen.Area = before;

        IEnumerable<string> Play(int frames)
        {
            var seen = new List<string>();
            for (int i = 0; i < frames; i++)
            {
                input.Feed();
                stage.Frame();
                seen.Add(string.Join(", ", Input.Touches.ToArray().Select(t => $"{t.Phase} {t.Finger} <{t.Position.X}, {t.Position.Y}>")));
            }
            return seen;
        }
    }

    static void Mouse(uint type, int x, int y, byte button) => Push(type, e =>
    {
        e[16] = button;
        (*(int*)(e + 20), *(int*)(e + 24)) = (x, y);
    });

    static void Finger(uint type, long id, float x, float y) => Push(type, e =>
    {
        (*(long*)(e + 8), *(long*)(e + 16)) = (12345, id);
        (*(float*)(e + 24), *(float*)(e + 28)) = (x, y);
    });

    delegate void Fill(byte* e);

    static void Push(uint type, Fill fill)
    {
        byte* e = stackalloc byte[64];
        new Span<byte>(e, 64).Clear();
        *(uint*)e = type;
        fill(e);
        pushEvent(e);
    }

    sealed class Window(int width, int height) : GameWindow
    {
        public override bool AllowUserResizing { get; set; }
        public override Rectangle ClientBounds => new(0, 0, width, height);
        public override Point Position { get; set; }
        public override DisplayOrientation CurrentOrientation => DisplayOrientation.Default;
        public override IntPtr Handle => 0;
        public override string ScreenDeviceName => "";
        public override void BeginScreenDeviceChange(bool willBeFullScreen) { }
        public override void EndScreenDeviceChange(string screenDeviceName, int clientWidth, int clientHeight) { }
        protected override void SetSupportedOrientations(DisplayOrientation orientations) { }
        protected override void SetTitle(string title) { }
    }
}
