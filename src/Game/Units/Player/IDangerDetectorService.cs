namespace Skyline.Units.Player;

/// <summary>Shows on the hero how near the next hit is.</summary>
public interface IDangerDetectorService;
