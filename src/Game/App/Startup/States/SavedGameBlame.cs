namespace Skyline.App.Startup.States;

/// <summary>How likely it is that the saved game has made a start fail.</summary>
public enum SavedGameBlame
{
    /// <summary>It was not read yet.</summary>
    None,

    /// <summary>All services have taken it, but the city and the hero are set up from it too.</summary>
    Possible,

    /// <summary>It was being read, or handed to the services.</summary>
    Likely,
}
