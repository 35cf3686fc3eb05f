namespace Skyline.Presentation.Cameras;

/// <summary>The camera of the menus.</summary>
public interface ILobbyCamera : IBaseCamera;
