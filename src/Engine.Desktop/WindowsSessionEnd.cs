using System.Runtime.InteropServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop;

/// <summary>Notices through the game's window that Windows logs the user out or shuts down, as only windows are told.</summary>
internal sealed unsafe partial class WindowsSessionEnd : IDisposable
{
    private const int WindowProcedure = -4;
    private const uint EndSession = 0x0016;

    private readonly Action _save;
    private readonly Handler _handler;
    private readonly IntPtr _window = (IntPtr)Raylib.GetWindowHandle();
    private readonly IntPtr _former;

    /// <param name="save">Windows may end the process as soon as this returns.</param>
    public WindowsSessionEnd(Action save)
    {
        _save = save;
        _handler = Handle;
        _former = SetWindowLong(_window, WindowProcedure, Marshal.GetFunctionPointerForDelegate(_handler));
    }

    private delegate nint Handler(IntPtr window, uint message, nuint isEnding, nint reason);

    public void Dispose() => SetWindowLong(_window, WindowProcedure, _former);

    private nint Handle(IntPtr window, uint message, nuint isEnding, nint reason)
    {
        if (message == EndSession && isEnding != 0)
        {
            _save();
        }

        return CallWindowProcedure(_former, window, message, isEnding, reason);
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial IntPtr SetWindowLong(IntPtr window, int index, IntPtr value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProcedure(IntPtr procedure, IntPtr window, uint message, nuint first, nint second);
}
