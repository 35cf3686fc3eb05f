namespace Skyline.Configuration;

/// <summary>An object whose marked members appear on the debug panel.</summary>
public interface ICheatOptions;
