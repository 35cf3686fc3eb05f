namespace Skyline.App.Startup;

/// <summary>Shows a startup error and the recovery options. Depends on no service that may have failed.</summary>
public interface IStartFailureWindow
{
    /// <summary>Shows a phrase, the error behind it and the choices; one of them ends the window.</summary>
    void Show(string phraseKey, Exception error, params IReadOnlyList<StartFailureChoice> choices);
}
