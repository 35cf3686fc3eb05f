namespace Skyline.Skills.Framework.Search;

/// <summary>The direction from which a search measures angles.</summary>
public enum ForwardVectorType
{
    BodyForward,
    Input,
    CameraForward,
    InputThenCameraForward,
}
