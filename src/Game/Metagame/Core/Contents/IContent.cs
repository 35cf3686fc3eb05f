namespace Skyline.Metagame.Core.Contents;

/// <summary>One thing that the player can be given.</summary>
public interface IContent : IMatchable<IContent>, ICloneable<IContent>;
