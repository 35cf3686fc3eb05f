namespace Skyline.Metagame.Core.Contents;

/// <summary>A content that the player can own only once.</summary>
public interface IUniqueContent : IContent;
