namespace Skyline.Engine.Navigation;

/// <summary>The outcome of a path query.</summary>
public enum NavPathStatus
{
    /// <summary>Never computed, or one of its ends is too far from the mesh.</summary>
    Invalid,

    /// <summary>Ends as near to the destination as the search could get.</summary>
    Partial,

    Complete,
}
