using System.Runtime.InteropServices;
using Skyline.Engine.Core;

namespace Skyline.Engine.Desktop.Input;

/// <summary>While the game has the focus, keeps Windows from asking about sticky keys whenever Shift is pressed five times.</summary>
internal sealed partial class StickyKeysHotkey : IDisposable
{
    private const uint GetStickyKeys = 0x3A;
    private const uint SetStickyKeys = 0x3B;
    private const uint IsOn = 1;
    private const uint HasHotkey = 4;
    private const uint AsksAtHotkey = 8;

    private readonly Runtime _runtime;
    private StickyKeys? _former;

    public StickyKeysHotkey(Runtime runtime)
    {
        _runtime = runtime;
        runtime.FocusChanged += FollowFocus;
        SwitchOff();
    }

    public void Dispose()
    {
        _runtime.FocusChanged -= FollowFocus;
        Restore();
    }

    private void FollowFocus()
    {
        if (_runtime.HasFocus)
        {
            SwitchOff();
        }
        else
        {
            Restore();
        }
    }

    /// <summary>Whoever uses sticky keys keeps the hotkey, which also ends them.</summary>
    private void SwitchOff()
    {
        var settings = new StickyKeys(Size: 8, Flags: 0);
        if (Call(GetStickyKeys, ref settings) && (settings.Flags & IsOn) == 0)
        {
            _former = settings;
            settings = settings with { Flags = settings.Flags & ~(HasHotkey | AsksAtHotkey) };
            Call(SetStickyKeys, ref settings);
        }
    }

    private void Restore()
    {
        if (_former is { } settings)
        {
            Call(SetStickyKeys, ref settings);
            _former = null;
        }
    }

    /// <summary>Changes last until the user logs out, so that not even a crash could make them permanent.</summary>
    private static bool Call(uint action, ref StickyKeys settings) =>
        SystemParametersInfo(action, settings.Size, ref settings, 0) != 0;

    [LibraryImport("user32", EntryPoint = "SystemParametersInfoW")]
    private static partial int SystemParametersInfo(uint action, uint size, ref StickyKeys settings, uint storage);

    private readonly record struct StickyKeys(uint Size, uint Flags);
}
