uniform sampler2D Distances;
uniform sampler2D Fronts; // of the characters and whatever is highlighted
uniform vec4 Planes; // near and far
uniform vec4 HiddenColor;
uniform vec4 IsOutlined;

// The ink around a limb lies this far in front of the body behind it.
const float Margin = 0.4;

out vec4 result;

float distanceOf(sampler2D depths)
{
    return Planes.x * Planes.y / mix(Planes.x, Planes.y, depthIn(depths));
}

// Wipes the outline off the thing itself, and tints it where something else stands in front.
void main()
{
    bool isHidden = distanceOf(Fronts) > distanceOf(Distances) + Margin;
    if (!isHidden && IsOutlined.x == 0.0)
    {
        discard;
    }

    result = isHidden ? HiddenColor : vec4(0.0);
}
