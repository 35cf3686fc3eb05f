namespace Skyline.App.Startup;

/// <summary>Tells the player that the game can't start, and what can be done. It needs nothing that may have failed.</summary>
public interface IStartFailureWindow
{
    /// <summary>Shows a phrase, the error behind it and the choices; one of them ends the window.</summary>
    void Show(string phraseKey, Exception error, params IReadOnlyList<StartFailureChoice> choices);
}
