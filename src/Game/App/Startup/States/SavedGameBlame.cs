namespace Skyline.App.Startup.States;

/// <summary>How likely it is that the saved game caused a startup failure.</summary>
public enum SavedGameBlame
{
    /// <summary>It was not read yet.</summary>
    None,

    /// <summary>All services have loaded it, but the city and the hero are also set up from it.</summary>
    Possible,

    /// <summary>It was being read, or handed to the services.</summary>
    Likely,
}
