namespace Lanterns.Logic;

/// <summary>One thing that happens in a scene. The classes below add its value.</summary>
public abstract record JX_DramaActBase(DramaActType type);

public sealed record JX_DramaActBool(DramaActType type, bool b) : JX_DramaActBase(type);

public sealed record JX_DramaActInt(DramaActType type, int v) : JX_DramaActBase(type);

public sealed record JX_DramaActFloat(DramaActType type, float v) : JX_DramaActBase(type);

public sealed record JX_DramaActStr(DramaActType type, string str) : JX_DramaActBase(type);

public sealed record JX_DramaActVec3(DramaActType type, Vector3 v) : JX_DramaActBase(type);
